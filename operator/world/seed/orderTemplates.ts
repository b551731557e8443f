/*
 * Holds one template per order stage, from an accepted order awaiting payment to closed ones with
 * a penalty. A template is plain data with an age instead of dates: `seedPurchases` turns the age
 * into timestamps, derives payments and deliveries from the rest, and assigns the `item` changes
 * to an existing item. The keys of the table double as the `Stage` type and, in upper case, as
 * part of the prepared orders' ids, so renaming a key changes an id.
 */
import type { PgTypeEnum } from "@/api/graphql/enums";
import { CONSIGNED } from "../consignments";
import type { Item } from "../items";
import type { Delivery, Purchase } from "../purchases";

/** Describes a prepared order in one stage. */
export interface OrderTemplate
  extends Partial<Pick<Purchase, "transactionType" | "confirmRequest" | "customsCode" | "isUntyped">> {
  status: Purchase["status"];
  /**
   * Counted back from the start time to give the moment of payment, from which the order's other
   * times follow. Sold and closed orders end 90 hours after payment, so they need at least 90
   * here: `overdue` with 96 was closed 6 hours ago.
   */
  hoursSincePaid: number;
  /** Newest first. */
  deliveries?: [Delivery["type"], Delivery["status"]][];
  /**
   * An inspection is created 40 hours after payment and updated at 48, so a template with a result
   * needs at least 48 hours to keep both in the past. `atInspection` with 50 was updated 2 hours
   * ago.
   */
  inspectionResult?: "open" | "passed" | "rejected" | "fake";
  penalty?: { against: "buyer" | "seller"; reason: string; isFree?: boolean };
  /** Absent: the buyer's first registered card. */
  paidBy?: "twoCards" | "virtualAccount" | PgTypeEnum;
  /** Changes to the ordered item. */
  item?: Partial<Item>;
}

const AT_CENTRE: OrderTemplate["deliveries"] = [["S2I", "ARRIVED"]];
const AT_BUYER: OrderTemplate["deliveries"] = [["S2B", "ARRIVED"]];
/**
 * The leg to the buyer comes first because `deliveriesOf` derives each leg's time and invoice
 * number from its place counted from the end.
 */
const INSPECTED_AND_ARRIVED: OrderTemplate["deliveries"] = [["I2B", "ARRIVED"], ...AT_CENTRE];

const inspected = { transactionType: "INSPECTION" } as const;
/**
 * The item is changed too, because a prepared order first resets its item to `DELIVERY`. The
 * spread is shallow, so a template that adds its own `item` after it must repeat this
 * `transactionType`.
 */
const direct = { transactionType: "DIRECT", item: { transactionType: "DIRECT" } } as const;

/**
 * The order of entries matters: `preparedOrders` pops an item from a pool for each stage in turn,
 * so inserting a stage gives later ones other items.
 */
export const ORDER_TEMPLATES = {
  waiting: { status: "ACCEPTED", hoursSincePaid: 0 },
  justPaid: { status: "PAID", hoursSincePaid: 0 },
  paid: { status: "PAID", hoursSincePaid: 5 },
  registered: { status: "ON_DELIVERY", hoursSincePaid: 8, deliveries: [["S2B", "PENDING"]], paidBy: "virtualAccount" },
  sent: { status: "ON_DELIVERY", hoursSincePaid: 26, deliveries: [["S2B", "ON_GOING"]] },
  consigned: {
    status: "ON_DELIVERY",
    hoursSincePaid: 22,
    deliveries: [["S2B", "ON_GOING"]],
    item: CONSIGNED,
  },
  arrived: { status: "ON_DELIVERY", hoursSincePaid: 40, deliveries: AT_BUYER },
  sold: { status: "SOLD", hoursSincePaid: 400, deliveries: AT_BUYER },
  withdrawn: { status: "CLOSED", hoursSincePaid: 130 },
  cancelled: {
    status: "CLOSED",
    hoursSincePaid: 100,
    penalty: { against: "seller", reason: "CANCEL_BEFORE_DELIVERY", isFree: true },
  },
  overdue: { status: "CLOSED", hoursSincePaid: 96, penalty: { against: "seller", reason: "DELIVERY_DUE_DATE_OVER" } },
  refused: {
    status: "CLOSED",
    hoursSincePaid: 200,
    deliveries: AT_BUYER,
    penalty: { against: "buyer", reason: "ILLEGAL_ACT" },
  },

  toInspect: { ...inspected, status: "PAID", hoursSincePaid: 6, paidBy: "TOSS_PAYMENTS_TRANSFER" },
  overseas: {
    ...inspected,
    status: "PAID",
    hoursSincePaid: 12,
    customsCode: "P123456789012",
    item: { transactionType: "INSPECTION" },
  },
  toCentre: { ...inspected, status: "ON_DELIVERY", hoursSincePaid: 30, deliveries: [["S2I", "ON_GOING"]] },
  atInspection: {
    ...inspected,
    status: "ON_DELIVERY",
    hoursSincePaid: 50,
    deliveries: AT_CENTRE,
    inspectionResult: "open",
  },
  inspected: {
    ...inspected,
    status: "ON_DELIVERY",
    hoursSincePaid: 74,
    deliveries: [["I2B", "ON_GOING"], ...AT_CENTRE],
    inspectionResult: "passed",
    paidBy: "twoCards",
  },
  soldLongAgo: {
    ...inspected,
    status: "SOLD",
    hoursSincePaid: 900,
    deliveries: INSPECTED_AND_ARRIVED,
    inspectionResult: "passed",
    isUntyped: true,
    paidBy: "IMPORT_TOSS_PAY",
  },
  rejected: {
    ...inspected,
    status: "CLOSED",
    hoursSincePaid: 150,
    deliveries: [["I2S", "ON_GOING"], ...AT_CENTRE],
    inspectionResult: "rejected",
    penalty: { against: "seller", reason: "UNWRITTEN_CONTAMINATION" },
  },
  fake: {
    ...inspected,
    status: "CLOSED",
    hoursSincePaid: 170,
    deliveries: AT_CENTRE,
    inspectionResult: "fake",
    penalty: { against: "seller", reason: "FAKE_ITEM" },
    item: { status: "FAKE" },
  },
  incomplete: {
    ...inspected,
    status: "CLOSED",
    hoursSincePaid: 220,
    deliveries: INSPECTED_AND_ARRIVED,
    inspectionResult: "passed",
    penalty: { against: "seller", reason: "WITHOUT_COMPONENT" },
  },

  direct: { ...direct, status: "PAID", hoursSincePaid: 3 },
  directAsked: { ...direct, status: "PAID", hoursSincePaid: 9, confirmRequest: "PENDING" },
  directUnanswered: { ...direct, status: "PAID", hoursSincePaid: 20, confirmRequest: "COMPLETED" },
  directSold: { ...direct, status: "SOLD", hoursSincePaid: 300, confirmRequest: "COMPLETED" },
  directWithdrawn: { ...direct, status: "CLOSED", hoursSincePaid: 260 },
} satisfies Record<string, OrderTemplate>;

export type Stage = keyof typeof ORDER_TEMPLATES;

/** The id of the order between the prepared buyer and seller in this stage. */
export const preparedOrderId = (stage: string) => `PU${stage.toUpperCase()}`;
