import { DAY } from "./durations";
import { newId } from "./ids";
import type { StoredImage } from "./images";
import { notify } from "./notices";
import { earned } from "./points";
import { purchaseOf } from "./purchases";
import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

const REPORTS_UNTIL_SILENCE = 5;
const BLAMES_A_DAY = 10;
const REVIEW_POINTS = 1_000;
const WEEK = 7 * DAY;

/** A picture post of the community, or a buyer's review of what they bought. */
export interface Post {
  id: string;
  /** Running number: later posts have higher ones. */
  idx: number;
  type: "DEFAULT" | "BUYER_ITEM_REVIEW";
  authorId: string;
  content: string;
  images: StoredImage[];
  wornItems: WornItem[];
  /** What the review is about. */
  itemId?: string;
  likedBy: Set<string>;
  reportedBy: Set<string>;
  viewCount: number;
  /** The devices whose view has been counted. */
  seenOn: Set<string>;
  status: "PUBLISHED" | "DELETED";
  createdAt: number;
}

export interface WornItem {
  categoryId: string;
  designerId: string;
  lineupId?: string;
  lineupName?: string;
}

export interface Comment {
  id: string;
  idx: number;
  postId: string;
  /** The comment that it answers. */
  parentId?: string;
  authorId: string;
  content: string;
  reportedBy: Set<string>;
  status: "PUBLISHED" | "DELETED";
  createdAt: number;
  updatedAt: number;
}

const nextIdx = (entries: readonly { idx: number }[]) => 1 + Math.max(0, ...entries.map(({ idx }) => idx));

export function commentsOf({ comments }: World, postId: string): Comment[] {
  return comments.all.filter((comment) => comment.postId === postId && comment.status === "PUBLISHED");
}

/** Published, and not by someone whom the reader has blocked. */
export const isReadable = ({ status, authorId }: Post | Comment, reader: User | undefined) =>
  status === "PUBLISHED" && !reader?.bannedUserIds.has(authorId);

export function needReadable(world: World, reader: User | undefined, postId: string): Post {
  const post = world.posts.get(postId);
  if (post && isReadable(post, reader)) return post;
  throw refusal("This post is not accessible.");
}

function needAuthored<T extends Post | Comment>(author: User, entry: T): T {
  if (entry.authorId === author.id) return entry;
  throw refusal("Forbidden resource");
}

/** Whoever was reported too often writes no more. */
export function mayWrite({ posts, comments }: World, author: User): boolean {
  const written = [...posts.all, ...comments.all].filter(({ authorId }) => authorId === author.id);
  return written.reduce((sum, { reportedBy }) => sum + reportedBy.size, 0) < REPORTS_UNTIL_SILENCE;
}

export function view(post: Post, deviceId?: string | null) {
  if (deviceId && post.seenOn.has(deviceId)) return;
  if (deviceId) post.seenOn.add(deviceId);
  post.viewCount += 1;
}

export function mayBlame({ blamedAt = [] }: User): boolean {
  return blamedAt.filter((moment) => moment > Date.now() - DAY).length < BLAMES_A_DAY;
}

/** Reports and blocks share one daily allowance. */
export function countBlame(user: User, { authorId }: Post | Comment) {
  if (authorId === user.id) throw refusal("본인의 글은 신고하거나 차단할 수 없습니다.");
  if (!mayBlame(user)) throw refusal("신고/차단은 하루에 10회까지만 가능합니다.");
  user.blamedAt = [...(user.blamedAt ?? []), Date.now()];
}

export function deletePost(world: World, author: User, postId: string): Post {
  const post = needAuthored(author, world.posts.need(postId));
  if (post.type === "BUYER_ITEM_REVIEW" && post.createdAt + WEEK > Date.now()) {
    throw refusal("You can delete this review after 7 days.");
  }
  return Object.assign(post, { status: "DELETED" });
}

interface Writing {
  content: string;
  imageIds?: readonly string[] | null;
  wornItems?: WornItem[];
  /** Makes it a review of what was bought. */
  itemId?: string;
}

/** Pictures keep their places; those of the post itself may be named again. */
function picturesOf({ uploads }: World, imageIds: readonly string[], present: StoredImage[]): StoredImage[] {
  return imageIds.flatMap((id) => uploads.get(id)?.image ?? present.find((image) => image.id === id) ?? []);
}

function needWriter(world: World, author: User) {
  if (!mayWrite(world, author)) throw refusal("신고가 많아 글을 쓸 수 없습니다.");
}

function needReviewable(world: World, author: User, itemId: string) {
  if (purchaseOf(world, author.id, itemId)?.status !== "SOLD") {
    throw refusal("구매를 확정한 상품만 리뷰할 수 있습니다.");
  }
  if (world.posts.all.some((post) => post.itemId === itemId && post.status === "PUBLISHED")) {
    throw refusal("이미 리뷰를 작성한 상품입니다.");
  }
}

/** Once for each purchase, however often its review is deleted and written again. */
function payForReview(world: World, author: User, itemId: string) {
  if (world.posts.all.some((post) => post.itemId === itemId && post.authorId === author.id)) return;
  const body = world.items.need(itemId).name;
  world.accounts.need(author.id).points.unshift(earned("리뷰 작성", body, REVIEW_POINTS));
}

export function writePost(world: World, author: User, { content, imageIds, wornItems = [], itemId }: Writing): Post {
  needWriter(world, author);
  if (itemId) {
    needReviewable(world, author, itemId);
    payForReview(world, author, itemId);
  }
  return world.posts.add({
    id: newId("PT"),
    idx: nextIdx(world.posts.all),
    type: itemId ? "BUYER_ITEM_REVIEW" : "DEFAULT",
    authorId: author.id,
    content,
    images: picturesOf(world, imageIds ?? [], []),
    wornItems,
    itemId,
    likedBy: new Set(),
    reportedBy: new Set(),
    viewCount: 0,
    seenOn: new Set(),
    status: "PUBLISHED",
    createdAt: Date.now(),
  });
}

export function rewritePost(
  world: World,
  author: User,
  postId: string,
  { content, imageIds, wornItems }: Writing,
): Post {
  const post = needAuthored(author, world.posts.need(postId));
  const images = imageIds ? picturesOf(world, imageIds, post.images) : post.images;
  return Object.assign(post, { content, images, wornItems: wornItems ?? post.wornItems });
}

export function writeComment(world: World, author: User, postId: string, content: string, parentId?: string): Comment {
  needWriter(world, author);
  const now = Date.now();
  const comment = world.comments.add({
    id: newId("CM"),
    idx: nextIdx(world.comments.all),
    postId: needReadable(world, author, postId).id,
    parentId,
    authorId: author.id,
    content,
    reportedBy: new Set(),
    status: "PUBLISHED",
    createdAt: now,
    updatedAt: now,
  });
  announceComment(world, author, comment);
  return comment;
}

/** Tells the author of the post, and of the comment that is answered. */
function announceComment(world: World, author: User, { id, postId, parentId, content }: Comment) {
  const authorIds = [world.posts.need(postId).authorId, world.comments.get(parentId)?.authorId];
  const title = `${author.nickname}님이 ${parentId ? "답글" : "댓글"}을 남겼어요`;
  const deepLink = `vesk://vesk-moment/posts/${postId}/comments/${parentId ?? id}`;
  for (const userId of new Set(authorIds)) {
    if (!userId || userId === author.id || world.users.need(userId).bannedUserIds.has(author.id)) continue;
    notify(world, { userId, type: "ACTIVITY", action: "UserPostComment", title, body: content, deepLink }, "community");
  }
}

export function rewriteComment(world: World, author: User, commentId: string, content: string): Comment {
  return Object.assign(needAuthored(author, world.comments.need(commentId)), { content, updatedAt: Date.now() });
}

export function deleteComment(world: World, author: User, commentId: string): Comment {
  return Object.assign(needAuthored(author, world.comments.need(commentId)), { status: "DELETED" });
}
