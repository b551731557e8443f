import type { Account } from "../accounts";
import type { Item } from "../items";
import { type Delivery, type Payment, type Purchase, quote } from "../purchases";
import type { User } from "../users";
import { BUYER_ID, NEWCOMER_ID } from "./people";
import { Random } from "./random";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** How far an order has come. */
type Stage =
  "waiting" | "justPaid" | "paid" | "sent" | "atInspection" | "inspected" | "arrived" | "direct" | "sold" | "cancelled";

const STAGES: Partial<Record<Item["status"], Stage[]>> = {
  CONCLUDED: ["waiting"],
  PAID: ["justPaid", "paid", "sent", "atInspection", "inspected", "arrived", "direct"],
  SOLD: ["sold"],
};

/** Behind every item that is not on sale any more stands an order. The prepared buyer has one in each stage. */
export function seedPurchases(items: Item[], users: User[], accounts: Account[], now: number): Purchase[] {
  const random = new Random(11);
  const buyers = users.filter(({ id }) => id !== NEWCOMER_ID);
  const shown = new Set<Stage>();

  const orders = items.flatMap((item, index) => {
    const stages = STAGES[item.status];
    if (!stages || item.external) return [];
    const missing = stages.find((stage) => !shown.has(stage));
    const stage = missing ?? random.pick(stages) ?? "paid";
    const buyer = missing ? users.find(({ id }) => id === BUYER_ID) : random.pick(buyers);
    if (!buyer || buyer.id === item.sellerId) return [];
    shown.add(stage);
    if (stage === "direct") item.transactionType = "DIRECT";
    return order({ id: serial(index), item, buyer, account: accounts.find(({ id }) => id === buyer.id), stage, now });
  });

  const cancelled = items.find(({ status }) => status === "PUBLISHED");
  const buyer = users.find(({ id }) => id === BUYER_ID);
  if (cancelled && buyer) {
    const account = accounts.find(({ id }) => id === BUYER_ID);
    orders.push(order({ id: serial(items.length), item: cancelled, buyer, account, stage: "cancelled", now }));
  }
  return orders.sort((one, other) => one.createdAt - other.createdAt);
}

const serial = (index: number) => `PU${String(index + 1).padStart(10, "0")}`;

const HOURS_SINCE_PAID: Record<Stage, number> = {
  waiting: 0,
  justPaid: 0,
  paid: 5,
  sent: 26,
  atInspection: 50,
  inspected: 74,
  arrived: 40,
  direct: 3,
  sold: 400,
  cancelled: 100,
};

const INSPECTED: ReadonlySet<Stage> = new Set(["atInspection", "inspected"]);

interface Order {
  id: string;
  item: Item;
  buyer: User;
  account?: Account;
  stage: Stage;
  now: number;
}

function order({ id, item, buyer, account, stage, now }: Order): Purchase {
  const paidAt = now - HOURS_SINCE_PAID[stage] * HOUR - 1000;
  const isOver = stage === "sold" || stage === "cancelled";
  const home = account?.addresses[0];
  const transactionType = stage === "direct" ? "DIRECT" : INSPECTED.has(stage) ? "INSPECTION" : "DELIVERY";
  const { total } = quote(item, { transactionType, points: 0 });
  return {
    id,
    itemId: item.id,
    buyerId: buyer.id,
    status: statusOf(stage),
    transactionType,
    shippingAddress: home?.address,
    recipient: home?.name,
    points: 0,
    payments: [paymentOf({ id, total, buyer, account, stage, paidAt })],
    deliveries: deliveriesOf(id, stage, paidAt),
    inspection: INSPECTED.has(stage)
      ? {
          status: stage === "inspected" ? "COMPLETED" : "PENDING",
          isFake: false,
          createdAt: paidAt + 40 * HOUR,
          updatedAt: paidAt + 48 * HOUR,
        }
      : undefined,
    penalty:
      stage === "cancelled"
        ? {
            id: id.replace("PU", "PN"),
            userId: item.sellerId,
            reason: "CANCEL_BEFORE_DELIVERY",
            amount: 0,
            executedAt: paidAt,
          }
        : undefined,
    confirmRequest: "NONE",
    createdAt: paidAt - 2 * MINUTE,
    updatedAt: paidAt,
    acceptedAt: paidAt - MINUTE,
    paidAt: stage === "waiting" ? undefined : paidAt,
    closedAt: isOver ? paidAt + 90 * HOUR : undefined,
  };
}

function statusOf(stage: Stage): Purchase["status"] {
  if (stage === "waiting") return "ACCEPTED";
  if (stage === "sold") return "SOLD";
  if (stage === "cancelled") return "CLOSED";
  return stage === "paid" || stage === "justPaid" || stage === "direct" ? "PAID" : "ON_DELIVERY";
}

interface Paying {
  id: string;
  total: number;
  buyer: User;
  account?: Account;
  stage: Stage;
  paidAt: number;
}

function paymentOf({ id, total, buyer, account, stage, paidAt }: Paying): Payment {
  const payment: Payment = {
    id: id.replace("PU", "PT"),
    status: "COMPLETED",
    amount: total,
    paidAmount: total,
    pgType: "TOSS_PAYMENTS",
    createdAt: paidAt - MINUTE,
    updatedAt: paidAt,
  };
  if (stage !== "waiting") return { ...payment, method: account?.payMethods[0] };
  const refundTo = account?.payouts[0] ?? { bank: "KOOKMIN", number: "00000000", holder: buyer.name };
  return {
    ...payment,
    status: "PENDING",
    paidAmount: 0,
    virtualAccount: {
      bank: "KOOKMIN",
      number: id.replace("PU", "7001"),
      holder: "VESK",
      expireAt: paidAt + 30 * MINUTE,
      refundTo,
    },
  };
}

function deliveriesOf(id: string, stage: Stage, paidAt: number): Delivery[] {
  const leg = (type: Delivery["type"], status: Delivery["status"], hours: number): Delivery => ({
    type,
    status,
    company: "CJGLS",
    invoiceNumber: id.replace("PU", "63"),
    createdAt: paidAt + hours * HOUR,
    updatedAt: paidAt + (hours + 2) * HOUR,
  });
  const legs: Partial<Record<Stage, Delivery[]>> = {
    sent: [leg("S2B", "ON_GOING", 20)],
    atInspection: [leg("S2I", "ARRIVED", 20)],
    inspected: [leg("I2B", "ON_GOING", 60), leg("S2I", "ARRIVED", 20)],
    arrived: [leg("S2B", "ARRIVED", 20)],
    sold: [leg("S2B", "ARRIVED", 20)],
  };
  return legs[stage] ?? [];
}
