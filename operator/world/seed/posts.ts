/*
 * Creates the community's posts, oldest first, and the comments under them. Every fourth post
 * reviews a sold purchase while there are any left; the others show outfits made of items on sale.
 * The module has its own generator with a fixed seed, so draws made elsewhere do not shift its
 * sequence. Items, their pictures in the gallery and the purchases must exist beforehand.
 */
import { HOUR, MINUTE } from "../durations";
import type { Gallery } from "../gallery";
import { serialId } from "../ids";
import type { Item } from "../items";
import { categoryId, topKind } from "../kinds";
import type { Comment, Post, WornItem } from "../posts";
import type { Purchase } from "../purchases";
import type { User } from "../users";
import { BUYER_ID, NEWCOMER_ID, PARTNER_SELLER_ID, SELLER_ID } from "./people";
import { CONVERSATIONS, POST_TEXTS, REPLIES_BY_OTHERS, REVIEW_TEXTS } from "./postWords";
import { Random } from "./random";

/**
 * Posts are 3 hours apart, so 144 of them reach back 432 hours, or 18 days, and leave 36 places
 * for reviews.
 */
const POST_COUNT = 144;
/**
 * The first sold purchases all have reviews. Of the later ones, the prepared buyer's have none, so that one can be
 * written.
 */
const REVIEWED_PURCHASE_COUNT = 12;

export function seedCommunity(items: Item[], users: User[], purchases: Purchase[], gallery: Gallery, now: number) {
  const random = new Random(23);
  const members = users.map(({ id }) => id).filter((id) => id !== NEWCOMER_ID && id !== PARTNER_SELLER_ID);
  const ordinaryMembers = members.filter((id) => id !== BUYER_ID && id !== SELLER_ID);
  const randomMember = () => random.pick(ordinaryMembers) ?? SELLER_ID;
  const itemsOnSale = items.filter(({ status, external }) => status === "PUBLISHED" && !external);
  // `index` counts sold purchases only, because the second filter runs on the result of the first.
  const reviewedPurchases = purchases
    .filter(({ status }) => status === "SOLD")
    .filter(({ buyerId }, index) => index < REVIEWED_PURCHASE_COUNT || buyerId !== BUYER_ID);
  const comments: Comment[] = [];

  // Leaves out items without a designer or a pictured piece. Piece and tag stay paired, so the
  // picture and the list of worn items agree; one tag in ten names only category and designer.
  function outfit(chosen: Item[]) {
    return chosen.flatMap(({ thumbnail, designerId, lineupId, name }) => {
      const piece = thumbnail && gallery.subjectOf(thumbnail.id);
      if (piece?.type !== "piece" || !designerId) return [];
      const worn: WornItem = { categoryId: categoryId(topKind(piece.kind)), designerId };
      return [{ piece, worn: random.chance(0.9) ? { ...worn, lineupId, lineupName: name } : worn }];
    });
  }

  function addComments(post: Post) {
    let createdAt = post.createdAt;
    function addComment(authorId: string, content: string, parentId?: string): Comment {
      const idx = comments.length + 1;
      // Each step takes at most a quarter of the time left until `now`, so comments advance
      // without reaching the future. Under a post 180 minutes old, a draw of 80 minutes is cut to
      // 45.
      createdAt += Math.min(random.between(2, 90) * MINUTE, Math.floor((now - createdAt) / 4));
      const fields = { id: serialId("CM", idx), idx, postId: post.id, parentId, authorId, content };
      const comment: Comment = {
        ...fields,
        reportedBy: new Set(),
        status: "PUBLISHED",
        createdAt,
        updatedAt: createdAt,
      };
      comments.push(comment);
      return comment;
    }

    // Repeated numbers act as weights: two of eight choices give no conversation.
    for (const [question, answer] of random.sample(CONVERSATIONS, random.pick([0, 0, 1, 1, 2, 3, 4, 7]))) {
      const main = addComment(randomMember(), question);
      if (random.chance(0.5)) continue;
      addComment(post.authorId, answer, main.id);
      if (random.chance(0.3)) addComment(randomMember(), random.pick(REPLIES_BY_OTHERS), main.id);
      // Only an answered question can be deleted, so a deleted comment here has at least one
      // reply.
      if (random.chance(0.1)) main.status = "DELETED";
    }
  }

  /** Gives the prepared seller more than one page of posts, and the prepared buyer a few. */
  function authorOf(idx: number): string {
    // Yields 24 posts (5, 11, … 143). These are odd, so they do not collide with the review
    // places.
    if (idx % 6 === 5) return SELLER_ID;
    return idx % 28 === 2 ? BUYER_ID : randomMember();
  }

  const posts = Array.from({ length: POST_COUNT }, (_, index): Post => {
    const idx = index + 1;
    const id = serialId("PT", idx);
    const createdAt = now - (POST_COUNT - index) * 3 * HOUR;
    // Post 144 takes the first reviewed purchase, post 140 the second. When the list runs out, the
    // older places become ordinary posts.
    const purchase = idx % 4 === 0 ? reviewedPurchases[(POST_COUNT - idx) / 4] : undefined;
    const reviewed = items.filter((item) => item.id === purchase?.itemId);
    const outfitItems = outfit(purchase ? reviewed : random.sample(itemsOnSale, random.pick([1, 1, 2, 2, 3])));
    const [main, ...others] = outfitItems.map(({ piece }) => piece);
    const firstShot = idx + Math.floor(idx / 4);
    // Without a piece there is nothing to photograph. Post 2, by the prepared buyer, is kept as a
    // post without pictures.
    const shots = main && idx !== 2 ? random.pick([1, 1, 2, 3, 4]) : 0;

    const post: Post = {
      id,
      idx,
      type: purchase ? "BUYER_ITEM_REVIEW" : "DEFAULT",
      authorId: purchase?.buyerId ?? authorOf(idx),
      content: random.pick(purchase ? REVIEW_TEXTS : POST_TEXTS),
      images: Array.from({ length: shots }).flatMap((_, shot) =>
        main
          ? gallery.add(
              "PC/POST",
              `${id}_${shot + 1}`,
              { type: "look", pieces: [main, ...others], shot: firstShot + shot },
              createdAt,
            )
          : [],
      ),
      wornItems: purchase || idx % 15 !== 0 ? outfitItems.map(({ worn }) => worn) : [],
      itemId: purchase?.itemId,
      likedBy: new Set(random.sample(members, random.between(0, 48))),
      reportedBy: new Set(),
      viewCount: random.between(60, 2400),
      viewedByDevices: new Set(),
      status: "PUBLISHED",
      createdAt,
    };
    addComments(post);
    return post;
  });
  return { posts, comments };
}
