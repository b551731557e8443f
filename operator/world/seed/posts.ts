import type { Gallery } from "../gallery";
import type { Item } from "../items";
import type { Comment, Post } from "../posts";
import type { Purchase } from "../purchases";
import type { User } from "../users";
import { Random } from "./random";

const HOUR = 3_600_000;
const POSTS = 48;

const TEXTS = [
  "오늘은 가볍게 나왔어요. 이 가방 하나면 어디든 충분해요.",
  "드디어 들였습니다. 몇 년을 고민했는지 몰라요.",
  "주말 나들이룩. 편한 신발에 힘을 준 가방으로 균형을 맞췄어요.",
  "비 오는 날에도 포기할 수 없는 조합이에요.",
  "친구 결혼식 하객룩 고민 끝! 여러분이라면 어떤 걸 고르셨을까요?",
] as const;
const REVIEWS = [
  "사진보다 실물이 더 예뻐요. 포장도 꼼꼼했습니다.",
  "검수까지 받으니 마음이 놓여요. 잘 쓰겠습니다.",
] as const;
const ANSWERS = [
  "너무 예뻐요!",
  "어디 제품인지 궁금했는데 감사해요.",
  "저도 같은 거 있어요 :)",
  "색감이 정말 좋네요.",
] as const;

/** The community: people in what they sell here, and reviews by those who bought. */
export function seedCommunity(items: Item[], users: User[], purchases: Purchase[], gallery: Gallery, now: number) {
  const random = new Random(23);
  const bought = purchases.filter(({ status }) => status === "SOLD").slice(0, POSTS / 4);
  const shown = items.filter(({ status, external }) => status === "PUBLISHED" && !external);
  const comments: Comment[] = [];

  function photographs(item: Item, id: string, createdAt: number) {
    return [item.thumbnail, ...item.extraImages].slice(0, random.between(1, 3)).flatMap((image, shot) => {
      const subject = image && gallery.subjectOf(image.id);
      return subject ? gallery.hang("PC/POST", `${id}_${shot + 1}`, subject, createdAt) : [];
    });
  }

  const posts = Array.from({ length: POSTS }, (_, index): Post | undefined => {
    const purchase = index % 4 === 3 ? bought[Math.floor(index / 4)] : undefined;
    const item = purchase ? items.find(({ id }) => id === purchase.itemId) : random.pick(shown);
    if (!item?.designerId || !item.categoryId) return undefined;
    const id = `PO${String(index + 1).padStart(10, "0")}`;
    const createdAt = now - (POSTS - index) * 7 * HOUR;
    for (let count = random.between(0, 3); count > 0; count -= 1) {
      const idx = comments.length + 1;
      comments.push({
        id: `CM${String(idx).padStart(10, "0")}`,
        idx,
        postId: id,
        authorId: random.pick(users)?.id ?? item.sellerId,
        content: random.pick(ANSWERS),
        reportedBy: new Set(),
        status: "PUBLISHED",
        createdAt: createdAt + idx * 60_000,
        updatedAt: createdAt + idx * 60_000,
      });
    }
    return {
      id,
      idx: index + 1,
      type: purchase ? "BUYER_ITEM_REVIEW" : "DEFAULT",
      authorId: purchase?.buyerId ?? item.sellerId,
      content: random.pick(purchase ? REVIEWS : TEXTS),
      images: photographs(item, id, createdAt),
      wornItems: [
        { categoryId: item.categoryId, designerId: item.designerId, lineupId: item.lineupId, lineupName: item.name },
      ],
      itemId: purchase?.itemId,
      likedBy: new Set(random.sample(users, random.between(0, 20)).map((user) => user.id)),
      reportedBy: new Set(),
      viewCount: random.between(10, 900),
      status: "PUBLISHED",
      createdAt,
    };
  });
  return { posts: posts.filter((post) => post !== undefined), comments };
}
