/*
 * Builds purchases from items and order templates in two passes. `usualOrders` covers items whose
 * status already implies an order, and `preparedOrders` then takes over items to show the
 * remaining stages. `toPurchase` turns each pair of item and template into a purchase, with all
 * its times derived from one moment of payment. Both passes change the items in place, so code
 * that reads items afterwards sees the new sellers and statuses. Enquiries are made separately and
 * should come after the orders, as they depend on which items are still on sale.
 */
import type { Account } from "../accounts";
import { HOUR, MINUTE } from "../durations";
import { penaltyFor } from "../fulfilment";
import { serialId } from "../ids";
import type { Item } from "../items";
import { calculatePrice, type Delivery, type Payment, type Purchase } from "../purchases";
import type { User } from "../users";
import { ORDER_TEMPLATES, type OrderTemplate, preparedOrderId, type Stage } from "./orderTemplates";
import { BUYER_ID, NEWCOMER_ID, SELLER_ID } from "./people";
import { Random } from "./random";

/**
 * Items with a status that is not listed get no usual order. The sequence within a list is the one
 * in which the prepared buyer receives the stages.
 */
const USUAL_STAGES: Partial<Record<Item["status"], Stage[]>> = {
  CONCLUDED: ["waiting"],
  PAID: ["justPaid", "paid", "sent", "atInspection", "inspected", "arrived", "direct"],
  SOLD: ["sold"],
};

/** Stages that `usualOrders` already creates for the prepared buyer. */
const COVERED_BY_USUAL_ORDERS: ReadonlySet<string> = new Set<Stage>(["waiting", "justPaid", "cancelled"]);

/**
 * `item` is the very object from the list of items, not a copy; `seedPurchases` relies on that
 * identity to find items used twice.
 */
interface Order {
  id: string;
  item: Item;
  buyer: User;
  template: OrderTemplate;
}

/**
 * Creates an order for each item that is being bought or sold, and one in each stage for the prepared buyer and seller.
 */
export function seedPurchases(items: Item[], users: User[], accounts: Account[], now: number): Purchase[] {
  const buyer = users.find(({ id }) => id === BUYER_ID);
  if (!buyer) return [];
  // This must run before `preparedOrders`, which gives items the status `PAID`; they would
  // otherwise receive a second, usual order.
  const usual = usualOrders(items, users, buyer);
  const prepared = preparedOrders(items, buyer);
  // A sold item may have a usual order and then be taken over for a prepared stage. Its usual
  // order is dropped below, so that one item does not have two buyers.
  const taken = new Set(prepared.map(({ item }) => item));

  return [...usual.filter(({ item }) => !taken.has(item)), ...prepared]
    .map((order) =>
      toPurchase(
        order,
        accounts.find(({ id }) => id === order.buyer.id),
        now,
      ),
    )
    .sort((one, other) => one.createdAt - other.createdAt);
}

/** Purchases that the prepared buyer has only asked about. The first item belongs to the prepared seller. */
export function seedEnquiries(items: Item[], now: number): Purchase[] {
  const onSale = items.filter(
    ({ status, price, sellerId, external, isConsignment, transactionType }) =>
      status === "PUBLISHED" &&
      price > 0 &&
      sellerId !== BUYER_ID &&
      !external &&
      !isConsignment &&
      transactionType !== "INSPECTION",
  );
  // The last item of the prepared seller comes first, then up to three of other sellers. With 100
  // or fewer of those on sale, the second slice is empty.
  const askedItems = [
    ...onSale.filter(({ sellerId }) => sellerId === SELLER_ID).slice(-1),
    ...onSale.filter(({ sellerId }) => sellerId !== SELLER_ID).slice(100, 103),
  ];
  return askedItems.map((item, index) => {
    // With all four items found, the enquiries are 1, 4, 7 and 10 hours old.
    const createdAt = now - (1 + 3 * index) * HOUR;
    return {
      id: `PUASKED${index + 1}`,
      itemId: item.id,
      buyerId: BUYER_ID,
      status: "NEGOTIATING",
      transactionType: "DELIVERY",
      points: 0,
      payments: [],
      deliveries: [],
      confirmRequest: "NONE",
      createdAt,
      updatedAt: createdAt,
    };
  });
}

/**
 * Follows the item's position, so items without an order leave gaps in the numbers.
 */
const serial = (index: number) => serialId("PU", index + 1);

function usualOrders(items: Item[], users: User[], preparedBuyer: User): Order[] {
  const random = new Random(11);
  const buyers = users.filter(({ id }) => id !== NEWCOMER_ID);
  const shown = new Set<Stage>();

  const orders = items.flatMap((item, index): Order[] => {
    const stages = USUAL_STAGES[item.status];
    if (!stages || item.external) return [];
    // The first item that can have a stage gives it to the prepared buyer, so that this buyer sees
    // each usual stage once before draws decide. Paid items pass through all seven of their stages
    // this way.
    const missing = stages.find((stage) => !shown.has(stage));
    const stage = missing ?? random.pick(stages) ?? "paid";
    const buyer = missing ? preparedBuyer : random.pick(buyers);
    // Nobody buys their own item. The stage is marked as shown only after this check, so the next
    // suitable item can still supply it.
    if (!buyer || buyer.id === item.sellerId) return [];
    shown.add(stage);
    const template: OrderTemplate = ORDER_TEMPLATES[stage];
    return [{ id: serial(index), item: Object.assign(item, template.item), buyer, template }];
  });

  // The item stays on sale after the cancelled order. Its serial follows that of the last item, so
  // it cannot clash with the ids above.
  const item = items.find(({ status }) => status === "PUBLISHED");
  return item
    ? [...orders, { id: serial(items.length), item, buyer: preparedBuyer, template: ORDER_TEMPLATES.cancelled }]
    : orders;
}

/**
 * Creates an order in each stage. Takes over existing items that are no longer on sale, so that the lists of items keep
 * their length.
 */
function preparedOrders(items: Item[], buyer: User): Order[] {
  // The prepared seller's own items stay untouched. The pools are filled once, before any status
  // changes, and each item is popped at most once.
  const others = items.filter(({ sellerId, external }) => sellerId !== SELLER_ID && !external);
  const sold = others.filter(({ status }) => status === "SOLD");
  const hidden = others.filter(({ status }) => status === "HIDE" || status === "CANCELED");

  return Object.entries<OrderTemplate>(ORDER_TEMPLATES).flatMap(([stage, template]) => {
    if (COVERED_BY_USUAL_ORDERS.has(stage)) return [];
    const isClosed = template.status === "CLOSED";
    const soldStatus = template.status === "SOLD" ? "SOLD" : "PAID";
    // Closed orders use items that are already hidden, the others use sold ones. A stage is left
    // out when its pool is empty.
    const item = (isClosed ? hidden : sold).pop();
    if (!item) return [];
    // Clears what the item's earlier life would contradict. The template's changes are assigned
    // after these and win: `fake` turns `HIDE` into `FAKE`, and `direct` turns `DELIVERY` into
    // `DIRECT`.
    const plain: Partial<Item> = {
      sellerId: SELLER_ID,
      status: isClosed ? "HIDE" : soldStatus,
      transactionType: "DELIVERY",
      isConsignment: false,
      isInspected: false,
      isDeliveryFromVesk: false,
      isSeeAndBuy: false,
    };
    return { id: preparedOrderId(stage), item: Object.assign(item, plain, template.item), buyer, template };
  });
}

/**
 * A fake is a completed inspection with a flag, while a rejected item has a cancelled one.
 */
const INSPECTION_RESULTS = {
  open: { status: "PENDING", isFake: false },
  passed: { status: "COMPLETED", isFake: false },
  rejected: { status: "CANCELED", isFake: false },
  fake: { status: "COMPLETED", isFake: true },
} as const;

function toPurchase(order: Order, account: Account | undefined, now: number): Purchase {
  const { id, item, buyer, template } = order;
  const { status, transactionType = "DELIVERY", confirmRequest = "NONE", inspectionResult, penalty } = template;
  // The extra second keeps the payment in the past even for a stage of 0 hours.
  const paidAt = now - template.hoursSincePaid * HOUR - 1000;
  // An order sold 400 hours after payment was closed 310 hours ago.
  const closedAt = status === "SOLD" || status === "CLOSED" ? paidAt + 90 * HOUR : undefined;
  const home = account?.addresses[0];
  return {
    id,
    itemId: item.id,
    buyerId: buyer.id,
    status,
    transactionType,
    isUntyped: template.isUntyped,
    shippingAddress: home?.address,
    recipient: home?.name,
    customsCode: template.customsCode,
    points: 0,
    payments: paymentsOf(order, account, calculatePrice(item, { transactionType, points: 0 }).total, paidAt),
    deliveries: deliveriesOf(order, paidAt),
    inspection: inspectionResult && {
      ...INSPECTION_RESULTS[inspectionResult],
      createdAt: paidAt + 40 * HOUR,
      updatedAt: paidAt + 48 * HOUR,
    },
    penalty: penalty && {
      id: id.replace("PU", "PN"),
      userId: penalty.against === "buyer" ? buyer.id : item.sellerId,
      reason: penalty.reason,
      amount: penalty.isFree ? 0 : penaltyFor(item.price),
      executedAt: closedAt,
    },
    confirmRequest,
    createdAt: paidAt - 2 * MINUTE,
    updatedAt: paidAt,
    acceptedAt: paidAt - MINUTE,
    paidAt: status === "ACCEPTED" ? undefined : paidAt,
    closedAt,
    settledAt: status === "SOLD" ? closedAt : undefined,
  };
}

function paymentsOf(
  { id, buyer, template }: Order,
  account: Account | undefined,
  total: number,
  paidAt: number,
): Payment[] {
  // `more` comes last, so it can replace the id, status or paid amount.
  const paid = (amount: number, more: Partial<Payment>): Payment => ({
    id: id.replace("PU", "PT"),
    status: "COMPLETED",
    amount,
    paidAmount: amount,
    pgType: "TOSS_PAYMENTS",
    createdAt: paidAt - MINUTE,
    updatedAt: paidAt,
    ...more,
  });
  const [card, secondCard] = account?.payMethods ?? [];
  // The number ends in the digits of the order's id, padded to ten. `PUREGISTERED` has none and
  // gets `70013333333333`. The account is attached only by the two returns that name it.
  const virtualAccount: Payment["virtualAccount"] = {
    bank: "KOOKMIN",
    number: `7001${id.replace(/\D/g, "").padStart(10, "3")}`,
    holder: "VESK",
    expireAt: paidAt + 30 * MINUTE,
    refundTo: account?.payouts[0] ?? { bank: "KOOKMIN", number: "00000000", holder: buyer.name },
  };

  // An accepted order has a payment that awaits its transfer, whatever `paidBy` says.
  if (template.status === "ACCEPTED") return [paid(total, { status: "PENDING", paidAmount: 0, virtualAccount })];
  if (template.paidBy === "virtualAccount") return [paid(total, { virtualAccount })];
  if (template.paidBy !== "twoCards")
    return [paid(total, template.paidBy ? { pgType: template.paidBy } : { method: card })];
  // The first card bears the odd unit: 100,001 is split into 50,001 and 50,000. The second payment
  // needs its own id prefix, as both come from one order.
  const half = Math.floor(total / 2);
  return [paid(total - half, { method: card }), paid(half, { id: id.replace("PU", "PS"), method: secondCard })];
}

function deliveriesOf({ item, template: { deliveries = [], hoursSincePaid } }: Order, paidAt: number): Delivery[] {
  return deliveries.map(([type, status], index) => {
    const earlierDeliveries = deliveries.length - 1 - index;
    // Legs start 20 and 60 hours after payment, but no later than 3 hours before now, so that the
    // update 2 hours later is also past. `registered`, 8 hours old, starts at 5.
    const createdAt = paidAt + Math.min(20 + 40 * earlierDeliveries, hoursSincePaid - 3) * HOUR;
    // The prefix counts up from 63 for the oldest leg, which gives two legs of one item different
    // invoice numbers.
    const invoiceNumber = item.id.replace("IT", String(63 + earlierDeliveries));
    return { type, status, company: "CJGLS", invoiceNumber, createdAt, updatedAt: createdAt + 2 * HOUR };
  });
}
