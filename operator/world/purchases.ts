import type {
  DeliveryCompanyEnum,
  DeliveryTypeEnum,
  PgTypeEnum,
  PurchaseStatusEnum,
  PurchaseTransactionTypeEnum,
} from "@/api/graphql/enums";
import type { Address } from "./addresses";
import type { BankAccount } from "./banks";
import { discountOf, type UserCoupon } from "./coupons";
import { HOUR, MINUTE } from "./durations";
import type { Item } from "./items";
import type { World } from "./world";

/**
 * One buyer's purchase of one item. NEGOTIATING: the buyer is choosing its terms. ACCEPTED: a payment was started. Then
 * PAID, ON_DELIVERY and SOLD, or CLOSED if it was cancelled.
 */
export interface Purchase {
  id: string;
  itemId: string;
  buyerId: string;
  status: PurchaseStatusEnum;
  transactionType: PurchaseTransactionTypeEnum;
  /** For old purchases the server sends no transaction type, only whether there is an inspection. */
  isUntyped?: boolean;
  shippingAddress?: Address;
  /** The recipient's name. */
  recipient?: string;
  customsCode?: string;
  couponId?: string;
  points: number;
  /** Several if the amount is split between cards. */
  payments: Payment[];
  /** Newest first. */
  deliveries: Delivery[];
  inspection?: { status: "PENDING" | "COMPLETED" | "CANCELED"; isFake: boolean; createdAt: number; updatedAt: number };
  /** Unpaid until `executedAt`. */
  penalty?: { id: string; userId: string; reason: string; amount: number; executedAt?: number };
  /** The seller's choices for this sale. */
  payoutId?: string;
  returningAddressId?: string;
  /** The seller's request that the buyer confirms a direct trade. */
  confirmRequest: "NONE" | "PENDING" | "COMPLETED";
  createdAt: number;
  updatedAt: number;
  acceptedAt?: number;
  paidAt?: number;
  closedAt?: number;
  /** When the seller was paid. */
  settledAt?: number;
}

export interface Payment {
  id: string;
  status: "PENDING" | "COMPLETED" | "CLOSED";
  amount: number;
  paidAmount: number;
  /** The reason of a refusal. */
  reason?: string;
  pgType: PgTypeEnum;
  /** What the buyer has paid with. */
  method?: { type: "card" | "bank"; name: string; number: string };
  /** Number of instalments, and the card company's discount. */
  months?: number;
  discount?: number;
  /** A bank account opened for this payment only. */
  virtualAccount?: BankAccount & { expireAt: number; refundTo: BankAccount };
  /** The payment agency's id of the payment. */
  agencyId?: string;
  createdAt: number;
  updatedAt: number;
}

export interface Delivery {
  /** From and to: S is the seller, I the inspection centre, B the buyer. */
  type: DeliveryTypeEnum;
  status: "PENDING" | "ON_GOING" | "ARRIVED" | "CANCELED";
  company: DeliveryCompanyEnum;
  invoiceNumber: string;
  createdAt: number;
  updatedAt: number;
}

export const REFUND_WINDOW = 5 * MINUTE;
/** The time limit for the seller to ship, and for the buyer to confirm. */
export const NEXT_STEP_DEADLINE = 48 * HOUR;

export const BUYER_COMMISSION_RATE = 3.5;
const INSPECTION_FEE = 39_000;
const FREE_INSPECTION_MIN_PRICE = 1_000_000;
const MAX_PRICE_FOR_POINTS_ONLY = 10_000;
const EARNED_POINT_RATE = 0.005;

export const inspectionFee = ({ price }: Item) => (price >= FREE_INSPECTION_MIN_PRICE ? 0 : INSPECTION_FEE);

export type Terms = Pick<Purchase, "transactionType" | "points">;

/** Calculates what the buyer pays, with each part of the price. */
export function calculatePrice(item: Item, { transactionType, points }: Terms, coupon?: UserCoupon) {
  const commission = item.isNoBuyerCommission ? 0 : Math.round((item.price * BUYER_COMMISSION_RATE) / 1000) * 10;
  const inspection = transactionType === "INSPECTION" ? inspectionFee(item) : 0;
  const discounted = { ITEM: item.price, BUYER_COMMISSION: commission, INSPECTION: inspection, SELLER_COMMISSION: 0 };
  const discount = coupon ? discountOf(coupon, discounted[coupon.discounts]) : 0;
  const sum = item.price + commission + inspection - discount;
  return { item, commission, inspection, coupon, discount, points, sum, total: sum - points };
}

export function priceOf(world: World, purchase: Purchase) {
  return calculatePrice(world.items.getOrThrow(purchase.itemId), purchase, world.coupons.get(purchase.couponId));
}

/**
 * Returns the most points that the buyer can spend: 5 %, rounded up, because the app shows the share as a whole per
 * cent.
 */
export function maxPoints(world: World, purchase: Purchase): number {
  const { sum } = priceOf(world, purchase);
  return sum <= MAX_PRICE_FOR_POINTS_ONLY ? sum : Math.ceil(sum / 20);
}

const floorToTens = (points: number) => Math.floor(points / 10) * 10;

const basePoints = ({ price }: Item) => floorToTens(price * EARNED_POINT_RATE);

export const pointsForDeposit = ({ price }: Item) => floorToTens(2 * price * EARNED_POINT_RATE);

/** Bank transfers earn more points. */
export function earnedPoints({ payments }: Purchase, item: Item): number {
  const isFromBank = payments.some(
    ({ virtualAccount, pgType }) => virtualAccount || pgType === "TOSS_PAYMENTS_TRANSFER",
  );
  return isFromBank ? pointsForDeposit(item) : basePoints(item);
}

/** The buyer's latest purchase of the item that is not closed. */
export function purchaseOf(world: World, buyerId: string, itemId: string): Purchase | undefined {
  return world.purchases.all.findLast(
    (purchase) => purchase.buyerId === buyerId && purchase.itemId === itemId && purchase.status !== "CLOSED",
  );
}

/** Whether the user has a paid trade in progress, with anyone or with the other user. */
export function isTrading(world: World, oneId: string, otherId?: string): boolean {
  return world.purchases.all.some(({ status, buyerId, itemId }) => {
    if (status !== "PAID" && status !== "ON_DELIVERY") return false;
    const sides = [buyerId, sellerIdOf(world, { itemId })];
    return sides.includes(oneId) && (otherId === undefined || sides.includes(otherId));
  });
}

export const sellerIdOf = ({ items }: World, { itemId }: Pick<Purchase, "itemId">) => items.getOrThrow(itemId).sellerId;
