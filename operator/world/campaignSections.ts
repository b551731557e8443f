/*
 * Holds the fixed list of item selections and finds one by its id. A section stores a query, not
 * items, so its content depends on the items that match when the query is run.
 */
import type { ItemQuery } from "./itemSearch";
import { categoryId } from "./kinds";
import { SELLER_ID } from "./seed/people";

/** A selection of items with a heading. Links can open it. */
export interface CampaignSection {
  id: string;
  nameTag: string;
  /** Also shown on the home page. */
  isOnHome: boolean;
  title?: string;
  subTitle: string;
  fontHexColor: string;
  fontType: "PRETENDARD" | "CORMORANT" | "NANUM_MYEONGJO";
  description?: string;
  /** The seller who recommends the items. */
  sellerId?: string;
  query: ItemQuery;
}

/**
 * Defaults for the sections below. Each section spreads them first, so that its own fields win; a
 * spread at the end would reset them. `as const` keeps `fontType` a literal that fits the union.
 */
const plain = { isOnHome: false, subTitle: "", fontHexColor: "#222222", fontType: "PRETENDARD", query: {} } as const;

export const campaignSections: readonly CampaignSection[] = [
  { ...plain, id: "CS0000000001", nameTag: "new_in", isOnHome: true, title: "오늘 들어온 상품" },
  {
    ...plain,
    id: "CS0000000002",
    nameTag: "quiet_luxury",
    title: "조용한 럭셔리",
    fontHexColor: "#5b4636",
    fontType: "NANUM_MYEONGJO",
    description: "로고를 앞세우지 않아도 오래 곁에 두게 되는 가방을 모았습니다.\n검수를 마친 상품부터 살펴보세요.",
    query: { categoryIds: [categoryId("BAG")] },
  },
  {
    ...plain,
    id: "CS0000000003",
    nameTag: "seller_pick",
    isOnHome: true,
    title: "셀러 추천",
    sellerId: SELLER_ID,
    query: { sellerIds: [SELLER_ID] },
  },
  { ...plain, id: "CS0000000004", nameTag: "untitled", query: { categoryIds: [categoryId("SHOES")] } },
  { ...plain, id: "CS0000000005", nameTag: "CSNEWARRIVAL", title: "이번 주 신상품" },
  { ...plain, id: "CS0000000006", nameTag: "everything", title: "기획전" },
];

/**
 * Compares ids, not name tags: "CS0000000002" finds a section, "quiet_luxury" gives undefined.
 */
export function findCampaignSection(id: string): CampaignSection | undefined {
  return campaignSections.find((section) => section.id === id);
}
