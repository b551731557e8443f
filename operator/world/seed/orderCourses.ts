import type { PgTypeEnum } from "@/api/graphql/enums";
import type { Item } from "../items";
import type { Delivery, Purchase } from "../purchases";

/** How far an order has come, and by which way. */
export interface Course
  extends Partial<Pick<Purchase, "transactionType" | "confirmRequest" | "customsCode" | "isUntyped">> {
  status: Purchase["status"];
  hoursSincePaid: number;
  /** The latest first. */
  legs?: [Delivery["type"], Delivery["status"]][];
  verdict?: "open" | "passed" | "rejected" | "fake";
  penalty?: { against: "buyer" | "seller"; reason: string; isFree?: boolean };
  /** By the first registered card, unless told. */
  paidBy?: "twoCards" | "virtualAccount" | PgTypeEnum;
  /** What the course asks of its item. */
  item?: Partial<Item>;
}

const AT_CENTRE: Course["legs"] = [["S2I", "ARRIVED"]];
const AT_BUYER: Course["legs"] = [["S2B", "ARRIVED"]];
const INSPECTED_AND_THERE: Course["legs"] = [["I2B", "ARRIVED"], ...AT_CENTRE];

const inspected = { transactionType: "INSPECTION" } as const;
const direct = { transactionType: "DIRECT", item: { transactionType: "DIRECT" } } as const;

export const COURSES = {
  waiting: { status: "ACCEPTED", hoursSincePaid: 0 },
  justPaid: { status: "PAID", hoursSincePaid: 0 },
  paid: { status: "PAID", hoursSincePaid: 5 },
  registered: { status: "ON_DELIVERY", hoursSincePaid: 8, legs: [["S2B", "PENDING"]], paidBy: "virtualAccount" },
  sent: { status: "ON_DELIVERY", hoursSincePaid: 26, legs: [["S2B", "ON_GOING"]] },
  consigned: {
    status: "ON_DELIVERY",
    hoursSincePaid: 22,
    legs: [["S2B", "ON_GOING"]],
    item: { transactionType: "CONSIGNMENT", isConsignment: true, isInspected: true, isDeliveryFromVesk: true },
  },
  arrived: { status: "ON_DELIVERY", hoursSincePaid: 40, legs: AT_BUYER },
  sold: { status: "SOLD", hoursSincePaid: 400, legs: AT_BUYER },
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
    legs: AT_BUYER,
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
  toCentre: { ...inspected, status: "ON_DELIVERY", hoursSincePaid: 30, legs: [["S2I", "ON_GOING"]] },
  atInspection: { ...inspected, status: "ON_DELIVERY", hoursSincePaid: 50, legs: AT_CENTRE, verdict: "open" },
  inspected: {
    ...inspected,
    status: "ON_DELIVERY",
    hoursSincePaid: 74,
    legs: [["I2B", "ON_GOING"], ...AT_CENTRE],
    verdict: "passed",
    paidBy: "twoCards",
  },
  soldLongAgo: {
    ...inspected,
    status: "SOLD",
    hoursSincePaid: 900,
    legs: INSPECTED_AND_THERE,
    verdict: "passed",
    isUntyped: true,
    paidBy: "IMPORT_TOSS_PAY",
  },
  rejected: {
    ...inspected,
    status: "CLOSED",
    hoursSincePaid: 150,
    legs: [["I2S", "ON_GOING"], ...AT_CENTRE],
    verdict: "rejected",
    penalty: { against: "seller", reason: "UNWRITTEN_CONTAMINATION" },
  },
  fake: {
    ...inspected,
    status: "CLOSED",
    hoursSincePaid: 170,
    legs: AT_CENTRE,
    verdict: "fake",
    penalty: { against: "seller", reason: "FAKE_ITEM" },
    item: { status: "FAKE" },
  },
  incomplete: {
    ...inspected,
    status: "CLOSED",
    hoursSincePaid: 220,
    legs: INSPECTED_AND_THERE,
    verdict: "passed",
    penalty: { against: "seller", reason: "WITHOUT_COMPONENT" },
  },

  direct: { ...direct, status: "PAID", hoursSincePaid: 3 },
  directAsked: { ...direct, status: "PAID", hoursSincePaid: 9, confirmRequest: "PENDING" },
  directUnanswered: { ...direct, status: "PAID", hoursSincePaid: 20, confirmRequest: "COMPLETED" },
  directSold: { ...direct, status: "SOLD", hoursSincePaid: 300, confirmRequest: "COMPLETED" },
  directWithdrawn: { ...direct, status: "CLOSED", hoursSincePaid: 260 },
} satisfies Record<string, Course>;

export type Stage = keyof typeof COURSES;

/** The order between the prepared buyer and the prepared seller that has come so far. */
export const preparedOrderId = (stage: string) => `PU${stage.toUpperCase()}`;
