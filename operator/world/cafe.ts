import { formatAmount } from "./amounts";
import type { Item } from "./items";
import type { World } from "./world";

/** A post of the outside community, usually an offer. */
export interface CafeArticle {
  id: string;
  /** The board. Absent: listed on all boards. */
  menuId?: string;
  subject: string;
  contentHtml: string;
  /** Absent for notices. */
  isOnSale?: boolean;
}

function articlesOf({ external, name, subName, description, price, status }: Item): CafeArticle[] {
  if (!external) return [];
  const paragraphs = [`판매가 ${formatAmount(price)}원`, ...description.split("\n")];
  return [
    {
      id: external.articleId,
      subject: `[판매] ${name} ${subName}`,
      contentHtml: paragraphs.map((line) => `<p>${line}</p>`).join(""),
      isOnSale: status === "PUBLISHED",
    },
  ];
}

/** Notices of the community, listed on all boards. */
const RULES: CafeArticle[] = [
  {
    id: "trading-rules",
    subject: "[필독] 오라델 카페 거래 규정",
    contentHtml:
      "<p>거래는 안전결제로만 진행해 주세요.</p><p>구매 확정 전에는 판매자에게 대금이 지급되지 않습니다.</p>",
  },
  {
    id: "used-condition",
    subject: "[공지] 중고 상태 관련 공지사항",
    contentHtml:
      "<p>중고 상품에는 사진에 담기지 않은 사용감이 있을 수 있습니다.</p><p>구매 전에 판매자에게 상태를 확인해 주세요.</p>",
  },
];

/** Posts behind the shop's external items, posts that sellers have shared there, and notices. */
export function cafeArticles({ items, cafePosts }: World): CafeArticle[] {
  return [...items.all.flatMap(articlesOf), ...cafePosts.all, ...RULES];
}

export function findArticle(world: World, id: string | undefined): CafeArticle | undefined {
  return cafeArticles(world).find((article) => article.id === id);
}
