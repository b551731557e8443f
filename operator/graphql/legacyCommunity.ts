/*
 * Maps post, comment and like mutations onto the shared post functions, and reshapes the results
 * with `postRecord` or `commentRecord`. Posts and comments are changed by those functions, which
 * receive the user. Likes are changed here, directly on the post's `likedBy` set.
 */
import {
  type Comment,
  deleteComment,
  deletePost,
  type Post,
  requireReadable,
  updateComment,
  updatePost,
  writeComment,
  writePost,
} from "../world/posts";
import type { GraphqlContext, Operations } from "./context";
import { imageRecord } from "./records/images";
import { userRecord } from "./records/users";

/**
 * The author must exist, or the lookup throws. `priority`, `hashtags` and `products` are fixed
 * values, and the post's `content` goes out as `description`.
 */
function postRecord(post: Post, context: GraphqlContext) {
  const { world } = context;
  const author = userRecord(world.users.getOrThrow(post.authorId), context);
  return {
    id: post.id,
    priority: 0,
    likeCount: post.likedBy.size,
    description: post.content,
    hashtags: [],
    products: [],
    user: author,
    profileImage: author.profileImage,
    images: post.images.map((image) => imageRecord(world, image)),
  };
}

/**
 * `likeCount` is a constant 0 here, not a count.
 */
const commentRecord = ({ id, content, createdAt }: Comment) => ({ id, content, createdAt, likeCount: 0 });

/** The community's old API. It uses the same posts as the `pc` service. */
export const legacyCommunityOperations = {
  userAddLike({ LikeInput: { postId } }, context) {
    const post = requireReadable(context.world, context.user, postId);
    // `likedBy` is a set, so a second like by the same user leaves the count as it was. The record
    // is built after the change and includes the new like.
    post.likedBy.add(context.user.id);
    return postRecord(post, context);
  },
  userCancelLike({ LikeInput: { postId } }, context) {
    const post = requireReadable(context.world, context.user, postId);
    // Deleting an id that isn't in the set does nothing, so cancelling twice is harmless.
    post.likedBy.delete(context.user.id);
    return postRecord(post, context);
  },

  userCreateComment: ({ CommentAddInput: input }, { world, user }) =>
    commentRecord(writeComment(world, user, input.postId, input.content)),
  userUpdateComment: ({ CommentUpdateInput: input }, { world, user }) =>
    commentRecord(updateComment(world, user, input.id, input.content)),
  userDeleteComment: ({ input }, { world, user }) => commentRecord(deleteComment(world, user, input.id)),

  userCreatePost: ({ PostAddInput: input }, context) =>
    postRecord(
      writePost(context.world, context.user, { content: input.description, imageIds: input.imageIds }),
      context,
    ),
  userUpdatePost: ({ PostUpdateInput: input }, context) =>
    postRecord(
      updatePost(context.world, context.user, input.id, { content: input.description, imageIds: input.imageIds }),
      context,
    ),
  // The record is built from the post that `deletePost` returns, so the caller receives the
  // deleted post.
  userDeletePost: ({ PostDeleteInput: input }, context) =>
    postRecord(deletePost(context.world, context.user, input.id), context),

  // `BOARDS` is declared further down, which works because it is read only when the resolver runs,
  // after the module has loaded. The first board's path is `/cafe/24158839/101`.
  userListOradelCafeBoardUrl: (_args, { world }) =>
    BOARDS.map((board) => ({ ...board, url: `${world.origin}/cafe/${board.clubId}/${board.menuId}` })),
} satisfies Operations<"pd">;

/**
 * The boards share one `clubId`, so `menuId` is what tells their addresses apart.
 */
const BOARDS = [
  { name: "명품 가방 장터", clubId: "24158839", menuId: "101" },
  { name: "명품 지갑 장터", clubId: "24158839", menuId: "102" },
  { name: "명품 시계 장터", clubId: "24158839", menuId: "103" },
];
