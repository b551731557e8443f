import { HOUR, MINUTE } from "../durations";
import type { Gallery } from "../gallery";
import { serialId } from "../ids";
import type { Item } from "../items";
import { categoryId, topKind } from "../kinds";
import type { Comment, Post, WornItem } from "../posts";
import type { Purchase } from "../purchases";
import type { User } from "../users";
import { BUYER_ID, NEWCOMER_ID, PARTNER_SELLER_ID, SELLER_ID } from "./people";
import { AFTERTHOUGHTS, CONVERSATIONS, POST_TEXTS, REVIEW_TEXTS } from "./postWords";
import { Random } from "./random";

const POSTS = 144;
/** The first confirmed purchases have reviews; of the later ones, the prepared buyer's still wait for theirs. */
const ALWAYS_REVIEWED = 12;

/** The community: people in what they own, reviews by those who bought, and the talk beneath. */
export function seedCommunity(items: Item[], users: User[], purchases: Purchase[], gallery: Gallery, now: number) {
  const random = new Random(23);
  const members = users.map(({ id }) => id).filter((id) => id !== NEWCOMER_ID && id !== PARTNER_SELLER_ID);
  const strangers = members.filter((id) => id !== BUYER_ID && id !== SELLER_ID);
  const anyone = () => random.pick(strangers) ?? SELLER_ID;
  const shown = items.filter(({ status, external }) => status === "PUBLISHED" && !external);
  const bought = purchases
    .filter(({ status }) => status === "SOLD")
    .filter(({ buyerId }, place) => place < ALWAYS_REVIEWED || buyerId !== BUYER_ID);
  const comments: Comment[] = [];

  function outfit(chosen: Item[]) {
    return chosen.flatMap(({ thumbnail, designerId, lineupId, name }) => {
      const piece = thumbnail && gallery.subjectOf(thumbnail.id);
      if (piece?.type !== "piece" || !designerId) return [];
      const worn: WornItem = { categoryId: categoryId(topKind(piece.kind)), designerId };
      return [{ piece, worn: random.chance(0.9) ? { ...worn, lineupId, lineupName: name } : worn }];
    });
  }

  function discuss(post: Post) {
    let createdAt = post.createdAt;
    function say(authorId: string, content: string, parentId?: string): Comment {
      const idx = comments.length + 1;
      createdAt += Math.min(random.between(2, 90) * MINUTE, Math.floor((now - createdAt) / 4));
      const said = { id: serialId("CM", idx), idx, postId: post.id, parentId, authorId, content };
      const comment: Comment = { ...said, reportedBy: new Set(), status: "PUBLISHED", createdAt, updatedAt: createdAt };
      comments.push(comment);
      return comment;
    }

    for (const [question, answer] of random.sample(CONVERSATIONS, random.pick([0, 0, 1, 1, 2, 3, 4, 7]))) {
      const main = say(anyone(), question);
      if (random.chance(0.5)) continue;
      say(post.authorId, answer, main.id);
      if (random.chance(0.3)) say(anyone(), random.pick(AFTERTHOUGHTS), main.id);
      if (random.chance(0.1)) main.status = "DELETED";
    }
  }

  /** The prepared seller has more than a page of posts, the prepared buyer a few. */
  function authorOf(idx: number): string {
    if (idx % 6 === 5) return SELLER_ID;
    return idx % 28 === 2 ? BUYER_ID : anyone();
  }

  const posts = Array.from({ length: POSTS }, (_, index): Post => {
    const idx = index + 1;
    const id = serialId("PT", idx);
    const createdAt = now - (POSTS - index) * 3 * HOUR;
    const purchase = idx % 4 === 0 ? bought[(POSTS - idx) / 4] : undefined;
    const reviewed = items.filter((item) => item.id === purchase?.itemId);
    const dressed = outfit(purchase ? reviewed : random.sample(shown, random.pick([1, 1, 2, 2, 3])));
    const [main, ...others] = dressed.map(({ piece }) => piece);
    const corner = idx + Math.floor(idx / 4);
    const shots = main && idx !== 2 ? random.pick([1, 1, 2, 3, 4]) : 0;

    const post: Post = {
      id,
      idx,
      type: purchase ? "BUYER_ITEM_REVIEW" : "DEFAULT",
      authorId: purchase?.buyerId ?? authorOf(idx),
      content: random.pick(purchase ? REVIEW_TEXTS : POST_TEXTS),
      images: Array.from({ length: shots }).flatMap((_, shot) =>
        main
          ? gallery.hang(
              "PC/POST",
              `${id}_${shot + 1}`,
              { type: "look", pieces: [main, ...others], shot: corner + shot },
              createdAt,
            )
          : [],
      ),
      wornItems: purchase || idx % 15 !== 0 ? dressed.map(({ worn }) => worn) : [],
      itemId: purchase?.itemId,
      likedBy: new Set(random.sample(members, random.between(0, 48))),
      reportedBy: new Set(),
      viewCount: random.between(60, 2400),
      seenOn: new Set(),
      status: "PUBLISHED",
      createdAt,
    };
    discuss(post);
    return post;
  });
  return { posts, comments };
}
