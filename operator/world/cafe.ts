import type { Item } from "./items";
import type { World } from "./world";

/** A post of the outside community in which somebody sells something. */
export interface CafeArticle {
  id: string;
  /** The board; absent: it is listed on all. */
  menuId?: string;
  subject: string;
  contentHtml: string;
  isOnSale: boolean;
}

function articleOf({ external, name, subName, description, price, status }: Item): CafeArticle[] {
  if (!external) return [];
  const paragraphs = [`판매가 ${price.toLocaleString()}원`, ...description.split("\n")];
  return [
    {
      id: external.articleId,
      subject: `[판매] ${name} ${subName}`,
      contentHtml: paragraphs.map((line) => `<p>${line}</p>`).join(""),
      isOnSale: status === "PUBLISHED",
    },
  ];
}

/** Those from which the shop gathered its outside listings, and those that its sellers posted. */
export function cafeArticles({ items, cafePosts }: World): CafeArticle[] {
  return [...items.all.flatMap(articleOf), ...cafePosts.all];
}

export function findArticle(world: World, id: string | undefined): CafeArticle | undefined {
  return cafeArticles(world).find((article) => article.id === id);
}
