import type { StoredImage } from "./images";

export type ItemStatus =
  | "DRAFT"
  | "UNDER_REVIEW"
  | "REJECTED"
  | "PUBLISHED"
  | "CONCLUDED"
  | "PAID"
  | "SOLD"
  | "SOLD_EXTERNAL"
  | "HIDE"
  | "CANCELED"
  | "FAKE";

export type ItemCondition = "SS" | "S" | "A" | "B" | "V" | "UNKNOWN";

export type TransactionType = "DELIVERY" | "DIRECT" | "CONSIGNMENT" | "INSPECTION";

export type Color =
  | "RED"
  | "YELLOW"
  | "GREEN"
  | "BLACK"
  | "WHITE"
  | "GRAY"
  | "BEIGE"
  | "BROWN"
  | "NAVY"
  | "BLUE"
  | "PINK"
  | "ORANGE"
  | "KHAKI"
  | "MINT"
  | "PURPLE"
  | "GOLD"
  | "SILVER"
  | "MULTIPLE";

export interface Item {
  id: string;
  sellerId: string;
  /** Absent in a draft until the seller has chosen them. */
  designerId?: string;
  categoryId?: string;
  productId?: string;
  lineupId?: string;
  name: string;
  subName: string;
  description: string;
  condition: ItemCondition;
  status: ItemStatus;
  rejectReason?: string;
  transactionType: TransactionType;
  /** The meeting place for a direct trade. */
  locationDescription: string;
  /** In won, like every amount. */
  price: number;
  /** The price before a reduction. */
  originPrice?: number;
  isNegotiable: boolean;
  /** When (such as "2023-05-01"), where and at what price the seller bought it. */
  whenToGetIt: string;
  whereToGetIt: string;
  /** Absent until the seller has entered it. */
  whenPurchasePrice?: number;
  colors: Color[];
  thumbnail?: StoredImage;
  extraImages: StoredImage[];
  viewCount: number;
  followCount: number;
  chatCount: number;
  isInspected: boolean;
  isDeliveryFromVesk: boolean;
  isNoBuyerCommission: boolean;
  isSeeAndBuy: boolean;
  isConsignment: boolean;
  /** Set for items of the outside community. `article` is its page as the app has read it. */
  external?: { articleId: string; article?: string };
  createdAt: number;
  updatedAt: number;
  /** When it went on sale first. */
  publishedAt?: number;
}

export function imagesOf(item: Item): StoredImage[] {
  return item.thumbnail ? [item.thumbnail, ...item.extraImages] : item.extraImages;
}

export function discountPercentage({ price, originPrice }: Item): number {
  return originPrice && originPrice > price ? Math.round((1 - price / originPrice) * 100) : 0;
}

const ON_SALE: ReadonlySet<ItemStatus> = new Set(["PUBLISHED", "CONCLUDED"]);
const SOLD: ReadonlySet<ItemStatus> = new Set(["PAID", "SOLD", "SOLD_EXTERNAL"]);

/** Whether the shop sends the item to its buyer, because it stores it or imports it. */
export const isSentByShop = ({ isConsignment, transactionType }: Item) =>
  isConsignment || transactionType === "INSPECTION";

export const isOnSale = (item: Item) => ON_SALE.has(item.status);
export const isSold = (item: Item) => SOLD.has(item.status);
