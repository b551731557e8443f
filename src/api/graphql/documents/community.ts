import { graphql as communityGraphql } from "../pc";
import { graphql } from "../pd";

/** Belongs to the community service. Send it with `serviceName` "pc". */
export const PRODUCT_DETAIL_MOMENT_LIST = communityGraphql(`
  query ($searchPostsArgs: PcSearchPostsArgs!) {
    userSearchPosts(searchPostsArgs: $searchPostsArgs) {
      posts {
        id
        images { urlW1XH1 }
        uploader { nickname }
      }
    }
  }
`);

export const USER_LIST_ORADEL_CAFE_BOARD_URL = graphql(`
  query UserListOradelCafeBoardUrl {
    userListOradelCafeBoardUrl { name url clubId menuId }
  }
`);

/** @notUsedYet */
export const ADD_LIKE = graphql(`
  mutation UserAddLike($likeInput: LikeInput!) {
    userAddLike(LikeInput: $likeInput) { id }
  }
`);

/** @notUsedYet */
export const CANCEL_LIKE = graphql(`
  mutation UserCancelLike($likeInput: LikeInput!) {
    userCancelLike(LikeInput: $likeInput) { id }
  }
`);

/** @notUsedYet */
export const CREATE_COMMENT = graphql(`
  mutation UserCreateComment($commentAddInput: CommentAddInput!) {
    userCreateComment(CommentAddInput: $commentAddInput) { id content createdAt likeCount }
  }
`);

/** @notUsedYet */
export const UPDATE_COMMENT = graphql(`
  mutation UserCreateComment($commentUpdateInput: CommentUpdateInput!) {
    userUpdateComment(CommentUpdateInput: $commentUpdateInput) {
      id
      content
      createdAt
      likeCount
    }
  }
`);

/** @notUsedYet */
export const DELETE_COMMENT = graphql(`
  mutation UserDeleteComment($input: CommentDeleteInput!) {
    userDeleteComment(input: $input) { id }
  }
`);

const POST_FIELDS = graphql(`
  fragment PostFields on PostEntity {
    id
    priority
    likeCount
    description
    hashtags { id content }
    products { id name }
    user { id nickname }
    profileImage { id url }
    images { id url }
  }
`);

/** @notUsedYet */
export const CREATE_POST = graphql(
  `
    mutation UserCreatePost($postAddInput: PostAddInput!) {
      userCreatePost(PostAddInput: $postAddInput) { ...PostFields }
    }
  `,
  [POST_FIELDS],
);

/** @notUsedYet */
export const UPDATE_POST = graphql(
  `
    mutation UserCreatePost($postUpdateInput: PostUpdateInput!) {
      userUpdatePost(PostUpdateInput: $postUpdateInput) { ...PostFields }
    }
  `,
  [POST_FIELDS],
);

/** @notUsedYet */
export const DELETE_POST = graphql(`
  mutation UserDeletePost($postDeleteInput: PostDeleteInput!) {
    userDeletePost(PostDeleteInput: $postDeleteInput) { id }
  }
`);
