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
 * One buyer's purchase of one item. NEGOTIATING: its terms are being chosen; ACCEPTED: a payment was started;
 * then PAID, ON_DELIVERY and SOLD, or CLOSED when it came to nothing.
 */
export interface Purchase {
  id: string;
  itemId: string;
  buyerId: string;
  status: PurchaseStatusEnum;
  transactionType: PurchaseTransactionTypeEnum;
  /** So old that the server tells only whether it is inspected. */
  isUntyped?: boolean;
  shippingAddress?: Address;
  /** Who receives the parcel. */
  recipient?: string;
  customsCode?: string;
  couponId?: string;
  points: number;
  /** More than one when several cards share the sum. */
  payments: Payment[];
  /** The leg under way first. */
  deliveries: Delivery[];
  inspection?: { status: "PENDING" | "COMPLETED" | "CANCELED"; isFake: boolean; createdAt: number; updatedAt: number };
  /** Owed until it is executed. */
  penalty?: { id: string; userId: string; reason: string; amount: number; executedAt?: number };
  /** Chosen by the seller for this sale. */
  payoutId?: string;
  returningAddressId?: string;
  /** The seller has asked the buyer to confirm a direct trade. */
  confirmRequest: "NONE" | "PENDING" | "COMPLETED";
  createdAt: number;
  updatedAt: number;
  acceptedAt?: number;
  paidAt?: number;
  closedAt?: number;
  /** When the seller got the money. */
  settledAt?: number;
}

export interface Payment {
  id: string;
  status: "PENDING" | "COMPLETED" | "CLOSED";
  amount: number;
  paidAmount: number;
  /** Why it was refused. */
  reason?: string;
  pgType: PgTypeEnum;
  /** What paid it, as its owner knows it. */
  method?: { type: "card" | "bank"; name: string; number: string };
  /** In how many months a card pays, and what its company takes off. */
  months?: number;
  discount?: number;
  /** An account opened for this payment alone. */
  virtualAccount?: BankAccount & { expireAt: number; refundTo: BankAccount };
  /** The id of the attempt at the payment agency. */
  agencyId?: string;
  createdAt: number;
  updatedAt: number;
}

export interface Delivery {
  /** From the seller, the inspection centre or back: "S2I" leads from the seller to the inspection. */
  type: DeliveryTypeEnum;
  status: "PENDING" | "ON_GOING" | "ARRIVED" | "CANCELED";
  company: DeliveryCompanyEnum;
  invoiceNumber: string;
  createdAt: number;
  updatedAt: number;
}

export const REFUND_WINDOW = 5 * MINUTE;
/** How long a seller may take to send, and a buyer to confirm. */
export const NEXT_STEP_WITHIN = 48 * HOUR;

export const BUYER_COMMISSION_RATE = 3.5;
const INSPECTION_FEE = 39_000;
const FREE_INSPECTION_FROM = 1_000_000;
const WHOLLY_BY_POINTS_UP_TO = 10_000;
const EARNED_POINT_SHARE = 0.005;

export const inspectionFee = ({ price }: Item) => (price >= FREE_INSPECTION_FROM ? 0 : INSPECTION_FEE);

type Terms = Pick<Purchase, "transactionType" | "points">;

/** What the buyer pays, and for what. */
export function quote(item: Item, { transactionType, points }: Terms, coupon?: UserCoupon) {
  const commission = item.isNoBuyerCommission ? 0 : Math.round((item.price * BUYER_COMMISSION_RATE) / 1000) * 10;
  const inspection = transactionType === "INSPECTION" ? inspectionFee(item) : 0;
  const discounted = { ITEM: item.price, BUYER_COMMISSION: commission, INSPECTION: inspection, SELLER_COMMISSION: 0 };
  const discount = coupon ? discountOf(coupon, discounted[coupon.discounts]) : 0;
  const sum = item.price + commission + inspection - discount;
  return { item, commission, inspection, coupon, discount, points, sum, total: sum - points };
}

export function priceOf(world: World, purchase: Purchase) {
  return quote(world.items.need(purchase.itemId), purchase, world.coupons.get(purchase.couponId));
}

/** The most points that a buyer may spend on it: 5 %, rounded up because the app tells the share in whole per cent. */
export function highestPoints(world: World, purchase: Purchase): number {
  const { sum } = priceOf(world, purchase);
  return sum <= WHOLLY_BY_POINTS_UP_TO ? sum : Math.ceil(sum / 20);
}

const toTens = (points: number) => Math.floor(points / 10) * 10;

const plainPoints = ({ price }: Item) => toTens(price * EARNED_POINT_SHARE);

export const pointsForDeposit = ({ price }: Item) => toTens(2 * price * EARNED_POINT_SHARE);

/** Money that comes straight from a bank account earns more. */
export function earnedPoints({ payments }: Purchase, item: Item): number {
  const isFromBank = payments.some(
    ({ virtualAccount, pgType }) => virtualAccount || pgType === "TOSS_PAYMENTS_TRANSFER",
  );
  return isFromBank ? pointsForDeposit(item) : plainPoints(item);
}

/** The one that this buyer has of the item, if it has not come to nothing. */
export function purchaseOf(world: World, buyerId: string, itemId: string): Purchase | undefined {
  return world.purchases.all.findLast(
    (purchase) => purchase.buyerId === buyerId && purchase.itemId === itemId && purchase.status !== "CLOSED",
  );
}

/** Money is between the two: neither can leave before it is settled. */
export function isTrading(world: World, oneId: string, otherId?: string): boolean {
  return world.purchases.all.some(({ status, buyerId, itemId }) => {
    if (status !== "PAID" && status !== "ON_DELIVERY") return false;
    const sides = [buyerId, sellerIdOf(world, { itemId })];
    return sides.includes(oneId) && (otherId === undefined || sides.includes(otherId));
  });
}

export const sellerIdOf = ({ items }: World, { itemId }: Pick<Purchase, "itemId">) => items.need(itemId).sellerId;
