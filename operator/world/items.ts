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
  /** The four are chosen step by step: a draft may lack any of them. */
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
  /** Where the seller would meet a buyer, for a direct trade. */
  locationDescription: string;
  /** In won, like every amount. */
  price: number;
  /** The price before it was lowered. */
  originPrice?: number;
  isNegotiable: boolean;
  /** When (a date such as "2023-05-01"), where and for how much the seller bought it. */
  whenToGetIt: string;
  whereToGetIt: string;
  /** Absent in a draft that has never been saved. */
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
  /** Gathered from the outside community: its page there. */
  external?: { articleId: string; article?: string };
  createdAt: number;
  updatedAt: number;
  /** Absent until it went on sale for the first time. */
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

export const isOnSale = (item: Item) => ON_SALE.has(item.status);
export const isSold = (item: Item) => SOLD.has(item.status);
