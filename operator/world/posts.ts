/*
 * Keeps the community's posts, reviews and comments, and decides who may read, write, change or
 * report them. Writing first checks how often the author was reported, then stores the entry and,
 * for a review or a comment, gives points or notifies others. Deleting only changes the status.
 * The stored entries are still needed afterwards to number new ones, to count reports and to
 * prevent a second reward for the same item.
 */
import { DAY } from "./durations";
import { newId } from "./ids";
import type { StoredImage } from "./images";
import { notify } from "./notifications";
import { earnedEntry } from "./points";
import { purchaseOf } from "./purchases";
import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/**
 * The fifth report already stops the author from writing, because canWrite requires a sum below
 * this number.
 */
const MAX_REPORTS_RECEIVED = 5;
const MAX_REPORTS_PER_DAY = 10;
const REVIEW_POINTS = 1_000;
const WEEK = 7 * DAY;

/** A picture post of the community, or a review by a buyer. */
export interface Post {
  id: string;
  /** Increases with each post. */
  idx: number;
  type: "DEFAULT" | "BUYER_ITEM_REVIEW";
  authorId: string;
  content: string;
  images: StoredImage[];
  wornItems: WornItem[];
  /** The reviewed item. */
  itemId?: string;
  likedBy: Set<string>;
  /**
   * Holds each user once, so repeated reports by one person do not add up in canWrite.
   */
  reportedBy: Set<string>;
  viewCount: number;
  /** Each device's view counts once. */
  viewedByDevices: Set<string>;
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
  /** Set for a reply. */
  parentId?: string;
  authorId: string;
  content: string;
  reportedBy: Set<string>;
  status: "PUBLISHED" | "DELETED";
  createdAt: number;
  updatedAt: number;
}

/**
 * The 0 covers an empty list, which would otherwise give -Infinity. No entries give 1, and entries
 * with 3 and 7 give 8. Deleted entries are included, so their numbers are not used again.
 */
const nextIdx = (entries: readonly { idx: number }[]) => 1 + Math.max(0, ...entries.map(({ idx }) => idx));

/**
 * Comments by authors whom a reader has blocked are still included; isReadable filters by reader.
 */
export function commentsOf({ comments }: World, postId: string): Comment[] {
  return comments.all.filter((comment) => comment.postId === postId && comment.status === "PUBLISHED");
}

/** Published, and not by a user whom the reader has blocked. */
export const isReadable = ({ status, authorId }: Post | Comment, reader: User | undefined) =>
  status === "PUBLISHED" && !reader?.bannedUserIds.has(authorId);

/**
 * Missing, deleted and blocked posts get the same refusal. Without a reader, no author counts as
 * blocked.
 */
export function requireReadable(world: World, reader: User | undefined, postId: string): Post {
  const post = world.posts.get(postId);
  if (post && isReadable(post, reader)) return post;
  throw refusal("This post is not accessible.");
}

function requireAuthored<T extends Post | Comment>(author: User, entry: T): T {
  if (entry.authorId === author.id) return entry;
  throw refusal("Forbidden resource");
}

/** False for users who were reported too often. */
export function canWrite({ posts, comments }: World, author: User): boolean {
  // Deleted entries count too, so an author cannot regain the right to write by deleting reported
  // ones.
  const written = [...posts.all, ...comments.all].filter(({ authorId }) => authorId === author.id);
  return written.reduce((sum, { reportedBy }) => sum + reportedBy.size, 0) < MAX_REPORTS_RECEIVED;
}

export function countView(post: Post, deviceId?: string | null) {
  // Without a device id, repeated views cannot be recognised, so each call counts.
  if (deviceId && post.viewedByDevices.has(deviceId)) return;
  if (deviceId) post.viewedByDevices.add(deviceId);
  post.viewCount += 1;
}

export function canReport({ reportTimes = [] }: User): boolean {
  // The limit covers the last 24 hours, not a calendar day. After ten reports, the next is
  // possible once the oldest of them is a full day old.
  return reportTimes.filter((moment) => moment > Date.now() - DAY).length < MAX_REPORTS_PER_DAY;
}

/** Counts a report or a block. Both share one daily limit. */
export function countReport(user: User, { authorId }: Post | Comment) {
  if (authorId === user.id) throw refusal("본인의 글은 신고하거나 차단할 수 없습니다.");
  if (!canReport(user)) throw refusal("신고/차단은 하루에 10회까지만 가능합니다.");
  // Only the time is recorded here. The entry's `reportedBy` is left unchanged.
  user.reportTimes = [...(user.reportTimes ?? []), Date.now()];
}

export function deletePost(world: World, author: User, postId: string): Post {
  const post = requireAuthored(author, world.posts.getOrThrow(postId));
  // A review written on the 1st at noon can be deleted from the 8th at noon. Other posts can be
  // deleted at once.
  if (post.type === "BUYER_ITEM_REVIEW" && post.createdAt + WEEK > Date.now()) {
    throw refusal("You can delete this review after 7 days.");
  }
  return Object.assign(post, { status: "DELETED" });
}

interface PostInput {
  content: string;
  imageIds?: readonly string[] | null;
  wornItems?: WornItem[];
  /** Makes the post a review of this item. */
  itemId?: string;
}

/** Returns the pictures in the order of `imageIds`: new uploads, and pictures that the post already has. */
function picturesOf({ uploads }: World, imageIds: readonly string[], current: StoredImage[]): StoredImage[] {
  // An id that is found in neither place is dropped without an error, so the result can be shorter
  // than `imageIds`.
  return imageIds.flatMap((id) => uploads.get(id)?.image ?? current.find((image) => image.id === id) ?? []);
}

function requireCanWrite(world: World, author: User) {
  if (!canWrite(world, author)) throw refusal("신고가 많아 글을 쓸 수 없습니다.");
}

function requireReviewable(world: World, author: User, itemId: string) {
  // Without a purchase the status is undefined, which is refused as well.
  if (purchaseOf(world, author.id, itemId)?.status !== "SOLD") {
    throw refusal("구매를 확정한 상품만 리뷰할 수 있습니다.");
  }
  // A published review by any author blocks another one for the item. A deleted review does not,
  // so it can be written again.
  if (world.posts.all.some((post) => post.itemId === itemId && post.status === "PUBLISHED")) {
    throw refusal("이미 리뷰를 작성한 상품입니다.");
  }
}

/** Points are given once per item, also if the review is deleted and written again. */
function giveReviewPoints(world: World, author: User, itemId: string) {
  // The status is not checked on purpose of the rule above: a deleted review still shows that the
  // points were given.
  if (world.posts.all.some((post) => post.itemId === itemId && post.authorId === author.id)) return;
  const body = world.items.getOrThrow(itemId).name;
  world.accounts.getOrThrow(author.id).points.unshift(earnedEntry("리뷰 작성", body, REVIEW_POINTS));
}

export function writePost(world: World, author: User, { content, imageIds, wornItems = [], itemId }: PostInput): Post {
  requireCanWrite(world, author);
  if (itemId) {
    requireReviewable(world, author, itemId);
    // This must run before the post is added. Afterwards the new review itself would be found, and
    // no points would be given.
    giveReviewPoints(world, author, itemId);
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
    viewedByDevices: new Set(),
    status: "PUBLISHED",
    createdAt: Date.now(),
  });
}

export function updatePost(
  world: World,
  author: User,
  postId: string,
  { content, imageIds, wornItems }: PostInput,
): Post {
  const post = requireAuthored(author, world.posts.getOrThrow(postId));
  // Without `imageIds` the pictures stay, while an empty list removes them all. `itemId` is not
  // read here, so a post cannot become a review later.
  const images = imageIds ? picturesOf(world, imageIds, post.images) : post.images;
  return Object.assign(post, { content, images, wornItems: wornItems ?? post.wornItems });
}

export function writeComment(world: World, author: User, postId: string, content: string, parentId?: string): Comment {
  requireCanWrite(world, author);
  const now = Date.now();
  // requireReadable runs while the argument is being built, so nothing is stored if the post is
  // deleted or its author is blocked.
  const comment = world.comments.add({
    id: newId("CM"),
    idx: nextIdx(world.comments.all),
    postId: requireReadable(world, author, postId).id,
    parentId,
    authorId: author.id,
    content,
    reportedBy: new Set(),
    status: "PUBLISHED",
    createdAt: now,
    updatedAt: now,
  });
  notifyAboutComment(world, author, comment);
  return comment;
}

/** Notifies the author of the post, and of the comment replied to. */
function notifyAboutComment(world: World, author: User, { id, postId, parentId, content }: Comment) {
  const authorIds = [world.posts.getOrThrow(postId).authorId, world.comments.get(parentId)?.authorId];
  const title = `${author.nickname}님이 ${parentId ? "답글" : "댓글"}을 남겼어요`;
  // A reply links to the comment it answers, and a direct comment links to itself.
  const deepLink = `vesk://vesk-moment/posts/${postId}/comments/${parentId ?? id}`;
  // The set prevents a double message when the post's author also wrote the comment replied to.
  // The entry is undefined if there is no such comment. Authors get no message about their own
  // comments, nor from users they have blocked.
  for (const userId of new Set(authorIds)) {
    if (!userId || userId === author.id || world.users.getOrThrow(userId).bannedUserIds.has(author.id)) continue;
    notify(world, { userId, type: "ACTIVITY", action: "UserPostComment", title, body: content, deepLink }, "community");
  }
}

export function updateComment(world: World, author: User, commentId: string, content: string): Comment {
  return Object.assign(requireAuthored(author, world.comments.getOrThrow(commentId)), {
    content,
    updatedAt: Date.now(),
  });
}

export function deleteComment(world: World, author: User, commentId: string): Comment {
  // Replies keep their `parentId` and stay published when the comment above them is deleted.
  return Object.assign(requireAuthored(author, world.comments.getOrThrow(commentId)), { status: "DELETED" });
}
