/*
 * Derives the category types, ids and records from one tree, so that a subcategory added there
 * also reaches Kind, categories and categoryPath. Ids are computed from the tags and stored
 * nowhere else, which means that renaming a tag changes its id.
 */
import type { Category } from "./catalogue";

/** Top categories with their subcategories. */
const CATEGORY_TREE = {
  BAG: {
    name: "가방",
    kinds: {
      TOTE: "토트백",
      SHOULDER: "숄더백",
      CROSS: "크로스백",
      CLUTCH: "클러치",
      BACKPACK: "백팩",
      BRIEFCASE: "브리프케이스",
      LUGGAGE: "여행가방",
    },
  },
  WALLET: { name: "지갑", kinds: { LONG_WALLET: "장지갑", SHORT_WALLET: "반지갑", CARD_WALLET: "카드지갑" } },
  SHOES: {
    name: "신발",
    kinds: {
      SNEAKERS: "스니커즈",
      LOAFER: "로퍼",
      HEELS: "펌프스/힐",
      FLAT: "플랫슈즈",
      SANDAL: "샌들",
      BOOTS: "부츠",
    },
  },
  CLOTHES: {
    name: "의류",
    kinds: { COAT: "아우터", KNIT: "니트", T_SHIRT: "티셔츠", DRESS: "원피스", PANTS: "팬츠" },
  },
  JEWELRY: { name: "주얼리", kinds: { RING: "반지", NECKLACE: "목걸이", EARRING: "귀걸이" } },
  WATCH: { name: "시계", kinds: { WRIST_WATCH: "손목시계" } },
  ACCESSORY: {
    name: "액세서리",
    kinds: { SCARF: "스카프", SUNGLASSES: "선글라스", CAP: "모자", CHARM: "키링/참" },
  },
} as const;

type Tree = typeof CATEGORY_TREE;
export type TopKind = keyof Tree;
/** A subcategory. */
export type Kind = { [Top in TopKind]: keyof Tree[Top]["kinds"] }[TopKind];

/**
 * Keeps the order of the tree, which becomes the order of the categories.
 */
const topKinds = Object.keys(CATEGORY_TREE) as TopKind[];

export function topKind(kind: Kind): TopKind {
  // The first match wins, so a subcategory's tag must not appear under two top categories.
  const top = topKinds.find((candidate) => kind in CATEGORY_TREE[candidate].kinds);
  if (!top) throw new Error(`No category holds ${kind}`);
  return top;
}

/**
 * Drops underscores and pads with zeros to ten characters: BAG becomes CTBAG0000000. Longer tags
 * are not cut: SHORT_WALLET becomes CTSHORTWALLET.
 */
export const categoryId = (tag: TopKind | Kind) => `CT${tag.replaceAll("_", "").padEnd(10, "0")}`;

/**
 * A top category precedes its subcategories and has no parentId.
 */
export const categories: Category[] = topKinds.flatMap((top) => [
  { id: categoryId(top), name: CATEGORY_TREE[top].name, nameTag: top },
  ...(Object.entries(CATEGORY_TREE[top].kinds) as [Kind, string][]).map(([tag, name]) => ({
    id: categoryId(tag),
    name,
    nameTag: tag,
    parentId: categoryId(top),
  })),
]);

/** The ids of the top category and the subcategory. */
export function categoryPath(kind: Kind): string[] {
  // TOTE gives CTBAG0000000, then CTTOTE000000.
  return [categoryId(topKind(kind)), categoryId(kind)];
}
