/*
 * Serves the community: posts with worn items, comments and replies, likes, reports and blocks.
 * Resolvers look up or change entries through the functions of the world and pass the result to
 * record builders, which add addresses, counts and profiles. What a visitor sees depends on
 * readability checks made along the way, so the builders for posts take the whole context. Costly
 * or nested parts of a record are functions, which puts off their work until they are called.
 */
import { block } from "../world/blocks";
import { imageAddress, type StoredImage } from "../world/images";
import { pageOf } from "../world/pages";
import {
  type Comment,
  canReport,
  canWrite,
  commentsOf,
  countReport,
  countView,
  deleteComment,
  deletePost,
  isReadable,
  type Post,
  requireReadable,
  updateComment,
  updatePost,
  type WornItem,
  writeComment,
  writePost,
} from "../world/posts";
import type { User } from "../world/users";
import type { World } from "../world/world";
import type { GraphqlContext, Operations } from "./context";
import type { CommunityInput } from "./input";

const PAGE_SIZE = 20;
const FEATURED_POSTS = 6;

function imageRecord({ origin }: World, image: StoredImage) {
  const url = imageAddress(origin, image);
  return { id: image.id, status: "UPLOADED", url, urlW1XH1: url, createdAt: image.createdAt };
}

/**
 * Throws for an unknown id. A deleted user is still found, and the status in the result lets
 * callers tell.
 */
function profileRecord(world: World, userId: string) {
  const { id, nickname, profileImage, status } = world.users.getOrThrow(userId);
  return { userId: id, nickname, image: profileImage && imageAddress(world.origin, profileImage), status };
}

/**
 * The return type is written out because the function refers to itself, which keeps TypeScript
 * from inferring it. A reply has its parent comment as target and a main comment has the post,
 * while mainTargetId is the post for both.
 */
function commentRecord(comment: Comment, world: World): object {
  const replies = () => commentsOf(world, comment.postId).filter(({ parentId }) => parentId === comment.id);
  // The spread must come first: it brings in the stored text, which the content field then blanks
  // unless the comment is PUBLISHED.
  return {
    ...comment,
    content: comment.status === "PUBLISHED" ? comment.content : "",
    // Hides the author of a comment once their account is deleted. A post's uploader is still
    // returned in that case, with the status DELETED.
    uploader: () => {
      const profile = profileRecord(world, comment.authorId);
      return profile.status === "DELETED" ? undefined : profile;
    },
    targetType: comment.parentId ? "COMMENT" : "POST",
    targetId: comment.parentId ?? comment.postId,
    mainTargetId: comment.postId,
    commentCount: () => replies().length,
    // Nested replies are built by the same function, and the recursion ends at a comment without
    // replies.
    listSubComments: () => replies().map((answer) => commentRecord(answer, world)),
  };
}

/**
 * A worn item may name no known lineup or brand. The image is then undefined or the brand name
 * empty, and the post can still be shown.
 */
function wornRecord(world: World, { designerId, lineupId, lineupName }: WornItem) {
  const image = world.lineups.get(lineupId)?.thumbnail;
  const designerName = world.designers.get(designerId)?.name ?? "";
  return { designerId, designerName, lineupId, lineupName, image: image && imageRecord(world, image) };
}

/** One record per category. Undefined if the post has no worn items. */
function itemModelRecords(world: World, { wornItems }: Post) {
  if (wornItems.length === 0) return undefined;
  // The Set keeps each category once, in order of first appearance. Items in categories A, B, A
  // give two records, the first with two items.
  return [...new Set(wornItems.map(({ categoryId }) => categoryId))].map((categoryId) => ({
    categoryId,
    categoryName: world.categories.get(categoryId)?.name ?? "",
    designersAndLineups: wornItems
      .filter((worn) => worn.categoryId === categoryId)
      .map((worn) => wornRecord(world, worn)),
  }));
}

function postRecord(post: Post, context: GraphqlContext): object {
  const { world, visitor } = context;
  const comments = commentsOf(world, post.id);
  // The first main comment this visitor may read; replies are passed over.
  const representComment = comments.find((comment) => !comment.parentId && isReadable(comment, visitor));
  // Worn items without a lineup are dropped here, so two posts do not count as related just
  // because both lack one.
  const lineupIds = post.wornItems.flatMap(({ lineupId }) => lineupId ?? []);
  const sharesLineup = (other: Post) =>
    other !== post &&
    isReadable(other, visitor) &&
    other.wornItems.some(({ lineupId }) => lineupIds.includes(lineupId ?? ""));
  return {
    ...post,
    images: post.images.map((image) => imageRecord(world, image)),
    imageCount: post.images.length,
    uploader: () => profileRecord(world, post.authorId),
    commentCount: comments.length,
    reactionCount: post.likedBy.size,
    isReactioned: visitor !== undefined && post.likedBy.has(visitor.id),
    representComment: representComment && commentRecord(representComment, world),
    // Holds only id, images and priority instead of full post records, which would lead on to
    // featured posts of their own. The limit applies after the filter, so up to six related posts
    // are shown.
    featuredPosts: () =>
      world.posts.all
        .filter(sharesLineup)
        .slice(0, FEATURED_POSTS)
        .map(({ id, images }, priority) => ({
          id,
          images: images.map((image) => imageRecord(world, image)),
          priority,
        })),
    itemModels: () => itemModelRecords(world, post),
  };
}

type Search = CommunityInput<"PcSearchPostsArgs">;

/**
 * Gives each sort order a number to compare posts by. The Record type makes the compiler demand an
 * entry for every orderType. Two pairs behave alike: FOLLOW_COUNT counts likes as REACTION_COUNT
 * does, and ACCURACY and ITEM_RELATED use the creation time.
 */
const RANKS: Record<Search["orderType"], (post: Post, world: World) => number> = {
  CREATED_AT: ({ createdAt }) => createdAt,
  VIEW_COUNT: ({ viewCount }) => viewCount,
  REACTION_COUNT: ({ likedBy }) => likedBy.size,
  FOLLOW_COUNT: ({ likedBy }) => likedBy.size,
  COMMENT_COUNT: ({ id }, world) => commentsOf(world, id).length,
  // A post without comments ranks as 0, so it comes last in descending order.
  LATEST_COMMENT: ({ id }, world) => commentsOf(world, id).at(-1)?.createdAt ?? 0,
  ACCURACY: ({ createdAt }) => createdAt,
  ITEM_RELATED: ({ createdAt }) => createdAt,
};

/** Finds posts by worn items. An item in the search stands for its brand. */
function searchPosts(search: Search, { world, visitor }: GraphqlContext): Post[] {
  const brandsOfItems = world.items.getMany(search.itemIds ?? []).flatMap(({ designerId }) => designerId ?? []);
  // Adds the direct children of the wanted categories, so a search for a parent category also
  // finds items filed under its subcategories. It goes down one level only.
  const kinds = world.categories.all.filter(({ parentId }) => parentId && search.categoryIds.includes(parentId));
  const wanted = {
    categoryId: [...search.categoryIds, ...kinds.map(({ id }) => id)],
    designerId: [...search.designerIds, ...brandsOfItems],
    lineupId: search.lineupIds,
  };
  // One worn item has to meet all three lists, where an empty list sets no condition. A post with
  // a bag by brand A and shoes by brand B is therefore not found by a search for bags by brand B.
  const isWanted = (worn: WornItem) =>
    (["categoryId", "designerId", "lineupId"] as const).every(
      (key) => wanted[key].length === 0 || wanted[key].includes(worn[key] ?? ""),
    );
  // Needed for posts without worn items: some() is false for an empty list, so they would be
  // missing even from a search without filters.
  const hasNoFilter = Object.values(wanted).every((ids) => ids.length === 0);
  // Turns the ascending comparison round. For 5 and 2 views with isDesc, -1 × (5 - 2) = -3 puts
  // the post with 5 views first.
  const direction = search.isDesc ? -1 : 1;
  const rank = RANKS[search.orderType];
  // The filter returns a new array, so the sort leaves the order of the world's posts alone.
  return world.posts.all
    .filter((post) => isReadable(post, visitor) && (hasNoFilter || post.wornItems.some(isWanted)))
    .sort((one, other) => direction * (rank(one, world) - rank(other, world)));
}

/**
 * Flattens the input, which is grouped by category, into one entry per item that carries its
 * categoryId. itemModelRecords groups them again for the reply.
 */
const wornItems = ({ itemModels }: CommunityInput<"PcUpsertPostArgs">): WornItem[] =>
  (itemModels ?? []).flatMap(({ categoryId, designersAndLineups }) =>
    designersAndLineups.map((worn) => ({ ...worn, categoryId, lineupId: worn.lineupId ?? undefined })),
  );

/**
 * Reads the status from likedBy, so callers must change the like first. The id is made of the
 * post's idx and the user's id, so the same pair gets the same id each time.
 */
function reactionRecord(post: Post, { id: userId }: User) {
  const now = Date.now();
  const status = post.likedBy.has(userId) ? "ACTIVE" : "IN_ACTIVE";
  return {
    id: `RE${post.idx}${userId}`,
    userId,
    targetId: post.id,
    targetType: "POST",
    status,
    createdAt: now,
    updatedAt: now,
  };
}

function blockAuthor(entry: Post | Comment, { world, user }: GraphqlContext): boolean {
  // A block counts towards the same limit as a report. Counting comes first, so if it is refused
  // the author does not get blocked.
  countReport(user, entry);
  block(world, user, entry.authorId);
  return true;
}

function report(entry: Post | Comment, { user }: GraphqlContext): boolean {
  // Comes before the entry is marked, so a report over the limit leaves reportedBy unchanged.
  countReport(user, entry);
  entry.reportedBy.add(user.id);
  return true;
}

export const communityOperations = {
  userSearchPosts({ searchPostsArgs }, context) {
    const found = searchPosts(searchPostsArgs, context);
    const { entries, nextToken } = pageOf(found, PAGE_SIZE, searchPostsArgs.nextToken);
    // totalCount covers all matches, not just the posts on this page.
    return { nextToken, totalCount: found.length, posts: entries.map((post) => postRecord(post, context)) };
  },

  userListPosts({ userListPostArgs }, context) {
    const { userId, lastIdx } = userListPostArgs;
    const own = context.world.posts.all.filter((post) => post.authorId === userId && isReadable(post, context.visitor));
    // Pages from new to old, with lastIdx as the last post already received. For idx 1 to 50 in
    // stored order, the first request returns 50 to 31, and lastIdx 31 then returns 30 to 11. The
    // totalCount is taken before this step, so it stays the same on every page.
    const older = own.filter(({ idx }) => idx < (lastIdx ?? Number.POSITIVE_INFINITY)).reverse();
    return { totalCount: own.length, posts: older.slice(0, PAGE_SIZE).map((post) => postRecord(post, context)) };
  },

  getPost({ getPostArgs }, context) {
    // Throws before the view is counted if the visitor may not read the post.
    const post = requireReadable(context.world, context.visitor, getPostArgs.postId);
    // Runs before the record is built, so the reply includes this view. Repeated views from one
    // device count once.
    countView(post, getPostArgs.deviceId);
    return postRecord(post, context);
  },

  /** Contains deleted comments that have replies. */
  listMainComments({ listCommentsArgs: { targetId } }, { world, visitor }) {
    // Collects the parents of the comments that still count. Deleted replies are not among them,
    // so a deleted comment disappears once its last reply is deleted too.
    const answered = new Set(commentsOf(world, targetId).map(({ parentId }) => parentId));
    // Starts from the full list because commentsOf leaves out deleted comments, some of which are
    // needed here.
    return world.comments.all
      .filter(({ postId, parentId }) => postId === targetId && !parentId)
      .filter((comment) => isReadable(comment, visitor) || (comment.status === "DELETED" && answered.has(comment.id)))
      .map((comment) => commentRecord(comment, world));
  },

  getBuyerReviewPost({ userListPostArgs: { itemId } }, context) {
    const { world, user } = context;
    // A buyer who was refunded must not see the next buyer's review as their own.
    const isSeller = world.items.get(itemId)?.sellerId === user.id;
    // If there are several reviews of the item, the one stored last is taken. The seller may see a
    // review by anyone, other users only their own, and without a match the result is undefined.
    const review = world.posts.all.findLast(
      (post) => post.type === "BUYER_ITEM_REVIEW" && post.itemId === itemId && (isSeller || post.authorId === user.id),
    );
    return review && postRecord(review, context);
  },

  userGetLevel: () => "DEFAULT",
  checkAvailableReportOrBan: (_args, { user }) => canReport(user),
  checkAvailableUpsertPostAndComment: (_args, { world, user }) => canWrite(world, user),

  // idx is given before the tiers are filtered, so it does not depend on the filter. If the first
  // and third of three brands are main brands, asking for TIER_ONE returns idx 1 and 3.
  listDesignerPostGroup: ({ designerPostGroupArgs: { tiers } }, { world }) =>
    world.designers.all
      .map(({ id, name, localizedName, icon, isMain }, index) => ({
        id,
        idx: index + 1,
        tier: isMain ? ("TIER_ONE" as const) : ("TIER_TWO" as const),
        type: "DESIGNER",
        status: "ACTIVE",
        name,
        nameForKorean: localizedName,
        nameForEnglish: name,
        designerImage: imageRecord(world, icon),
      }))
      .filter(({ tier }) => tiers.includes(tier)),

  // Filters before numbering, so priority runs from 0 without gaps over the top-level categories.
  listCategoryPostGroups: (_args, { world }) =>
    world.categories.all
      .filter(({ parentId }) => !parentId)
      .map(({ id, name, nameTag }, index) => ({
        id,
        name,
        nameForKorean: name,
        nameForEnglish: nameTag,
        priority: index,
        status: "ACTIVE",
      })),

  // Despite its plural name, categoryIds holds just the first category of the lineup in this
  // reply.
  listAllLineups: (_args, { world }) =>
    world.lineups.all.map(({ id, name, designerId, categoryIds, thumbnail }, index) => ({
      id,
      name,
      designerId,
      categoryIds: categoryIds[0],
      priority: index,
      image: imageRecord(world, thumbnail),
    })),

  upsertPost({ upsertPostArgs }, context) {
    const { world, user } = context;
    const { postId, content, imageIds, itemId } = upsertPostArgs;
    const input = { content, imageIds, wornItems: wornItems(upsertPostArgs), itemId: itemId ?? undefined };
    // A postId means an existing post is updated; without one a new post is written. Both paths
    // take the same input.
    return postRecord(postId ? updatePost(world, user, postId, input) : writePost(world, user, input), context);
  },

  // The inner call reaches the imported function and not this resolver of the same name. The same
  // holds for updateComment and deleteComment below.
  deletePost: ({ deletePostArgs }, context) =>
    postRecord(deletePost(context.world, context.user, deletePostArgs.postId), context),

  createPostComment: ({ createPostCommentArgs: args }, { world, user }) =>
    commentRecord(writeComment(world, user, args.postId, args.content), world),

  createSubComment({ createSubCommentArgs: args }, { world, user }) {
    // The client sends only the id of the comment it answers, so the post is taken from that
    // comment. An unknown id throws.
    const { id, postId } = world.comments.getOrThrow(args.commentId);
    return commentRecord(writeComment(world, user, postId, args.content, id), world);
  },

  updateComment: ({ updateCommentArgs: args }, { world, user }) =>
    commentRecord(updateComment(world, user, args.commentId, args.content), world),

  deleteComment: ({ deleteCommentArgs }, { world, user }) =>
    commentRecord(deleteComment(world, user, deleteCommentArgs.commentId), world),

  doReaction({ reactionArgs }, { world, user }) {
    const post = requireReadable(world, user, reactionArgs.targetId);
    // likedBy holds each user once, so a repeated like does not raise the count.
    post.likedBy.add(user.id);
    return reactionRecord(post, user);
  },
  unDoReaction({ reactionArgs }, { world, user }) {
    // A post that the user can no longer read throws here as well, so its like stays.
    const post = requireReadable(world, user, reactionArgs.targetId);
    post.likedBy.delete(user.id);
    return reactionRecord(post, user);
  },

  // The four resolvers from here on differ only in the list they search and in whether they block
  // or report. An unknown id throws before anything is counted.
  banPost: ({ userBlameArgs }, context) => blockAuthor(context.world.posts.getOrThrow(userBlameArgs.targetId), context),
  banComment: ({ userBlameArgs }, context) =>
    blockAuthor(context.world.comments.getOrThrow(userBlameArgs.targetId), context),
  reportPost: ({ userBlameArgs }, context) => report(context.world.posts.getOrThrow(userBlameArgs.targetId), context),
  reportComment: ({ userBlameArgs }, context) =>
    report(context.world.comments.getOrThrow(userBlameArgs.targetId), context),
} satisfies Operations<"pc">;
