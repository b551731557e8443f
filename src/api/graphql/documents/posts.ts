// These documents belong to the community service. Send them with `serviceName` "pc".

import type { ResultOf } from "gql.tada";
import { graphql } from "../pc";

const LISTED_POST_FIELDS = graphql(`
  fragment ListedPostFields on PcPostEntity {
    type
    id
    idx
    viewCount
    imageCount
    images { url urlW1XH1 }
    uploader { nickname userId image }
    createdAt
    commentCount
    content
    isReactioned
    reactionCount
    representComment { id content }
  }
`);

/** The fields of a post in a list. */
export type MomentPost = ResultOf<typeof LISTED_POST_FIELDS>;

export const GET_MOMENT_POST_LIST = graphql(
  `
    query UserSearchPosts($searchPostsArgs: PcSearchPostsArgs!) {
      userSearchPosts(searchPostsArgs: $searchPostsArgs) {
        nextToken
        totalCount
        posts { ...ListedPostFields }
      }
    }
  `,
  [LISTED_POST_FIELDS],
);

export const SELLER_MOMENT_LIST = graphql(
  `
    query ($userListPostArgs: PcUserListPostArgs!) {
      userListPosts(userListPostArgs: $userListPostArgs) {
        totalCount
        posts { ...ListedPostFields }
      }
    }
  `,
  [LISTED_POST_FIELDS],
);

export const GET_MOMENT_POST_AND_COMMENTS_DATA = graphql(`
  query GetPost($getPostArgs: PcGetPostArgs!, $listCommentsArgs: PcListCommentsArgs!) {
    getPost(getPostArgs: $getPostArgs) {
      id
      type
      itemId
      content
      images { id status url urlW1XH1 }
      uploader { userId nickname image }
      createdAt
      viewCount
      commentCount
      reactionCount
      isReactioned
      representComment { id content }
      featuredPosts {
        id
        images { id url urlW1XH1 }
        priority
      }
      itemModels {
        categoryId
        categoryName
        designersAndLineups {
          designerId
          designerName
          lineupName
          lineupId
          image { url urlW1XH1 }
        }
      }
    }
    listMainComments(listCommentsArgs: $listCommentsArgs) {
      id
      idx
      content
      createdAt
      updatedAt
      commentCount
      mainTargetId
      targetId
      status
      uploader { userId nickname image status }
      listSubComments {
        id
        idx
        content
        commentCount
        createdAt
        mainTargetId
        status
        uploader { userId nickname image status }
      }
    }
  }
`);

export type PostAndComments = ResultOf<typeof GET_MOMENT_POST_AND_COMMENTS_DATA>;
/** The fields of a post on its own page. */
export type MomentPostDetail = PostAndComments["getPost"];
/** The worn items of one category in a post. */
export type MomentItemModel = NonNullable<MomentPostDetail["itemModels"]>[number];
export type MomentComment = NonNullable<PostAndComments["listMainComments"]>[number];
export type MomentReply = MomentComment["listSubComments"][number];

export const GET_MOMENT_USER_LEVEL = graphql(`
  query Query { userGetLevel }
`);

export const CHECK_AVAILABLE_REPORT_OR_BAN = graphql(`
  query Query { checkAvailableReportOrBan }
`);

export const CHECK_AVAILABLE_UPSERT_POST_AND_COMMENT = graphql(`
  mutation Mutation { checkAvailableUpsertPostAndComment }
`);

export const UPSERT_MOMENT_POST = graphql(`
  mutation Mutation($upsertPostArgs: PcUpsertPostArgs!) {
    upsertPost(upsertPostArgs: $upsertPostArgs) { id }
  }
`);

export const DELETE_MOMENT_POST = graphql(`
  mutation DeletePost($deletePostArgs: PcDeletePostArgs!) {
    deletePost(deletePostArgs: $deletePostArgs) { id status }
  }
`);

export const DO_MOMENT_REACTION = graphql(`
  mutation DoReaction($reactionArgs: PcReactionArgs!) {
    doReaction(reactionArgs: $reactionArgs) { createdAt id status userId updatedAt targetId targetType }
  }
`);

export const UNDO_MOMENT_REACTION = graphql(`
  mutation UnDoReaction($reactionArgs: PcReactionArgs!) {
    unDoReaction(reactionArgs: $reactionArgs) { createdAt id status userId updatedAt targetId targetType }
  }
`);

const WRITTEN_COMMENT_FIELDS = graphql(`
  fragment WrittenCommentFields on PcCommentEntity {
    uploader { image nickname status userId }
    targetId
    status
    targetType
    mainTargetId
    id
    content
    idx
  }
`);

export const CREATE_MOMENT_POST_COMMENT = graphql(
  `
    mutation CreatePostComment($createPostCommentArgs: PcCreatePostCommentArgs!) {
      createPostComment(createPostCommentArgs: $createPostCommentArgs) { ...WrittenCommentFields }
    }
  `,
  [WRITTEN_COMMENT_FIELDS],
);

export const CREATE_MOMENT_SUB_COMMENT = graphql(
  `
    mutation CreateSubComment($createSubCommentArgs: PcCreateSubCommentArgs!) {
      createSubComment(createSubCommentArgs: $createSubCommentArgs) { ...WrittenCommentFields }
    }
  `,
  [WRITTEN_COMMENT_FIELDS],
);

export const UPDATE_MOMENT_COMMENT = graphql(`
  mutation ($updateCommentArgs: PcUpdateCommentArgs!) {
    updateComment(updateCommentArgs: $updateCommentArgs) { id content commentCount }
  }
`);

export const DELETE_MOMENT_COMMENT = graphql(`
  mutation Mutation($deleteCommentArgs: PcDeleteCommentArgs!) {
    deleteComment(deleteCommentArgs: $deleteCommentArgs) { id status }
  }
`);

export const BAN_MOMENT_POST = graphql(`
  mutation BanPost($userBlameArgs: PcUserBlameArgs!) { banPost(userBlameArgs: $userBlameArgs) }
`);

export const BAN_MOMENT_COMMENT = graphql(`
  mutation BanComment($userBlameArgs: PcUserBlameArgs!) { banComment(userBlameArgs: $userBlameArgs) }
`);

export const REPORT_MOMENT_POST = graphql(`
  mutation ReportPost($userBlameArgs: PcUserBlameArgs!) { reportPost(userBlameArgs: $userBlameArgs) }
`);

export const REPORT_MOMENT_COMMNET = graphql(`
  mutation ReportComment($userBlameArgs: PcUserBlameArgs!) { reportComment(userBlameArgs: $userBlameArgs) }
`);
