/*
 * Simulates the events around an order that no user of the app triggers, as named steps. Each step
 * pairs a condition on the current order with a change to it; availableSteps evaluates the
 * conditions afresh, and takeStep runs a step only if it is among the results. No list of past
 * steps is kept: a step closes because its run changes the status, date or delivery that its
 * condition reads. Most changes are left to the functions that also serve users' own actions, or
 * are made directly on the purchase.
 */
import { formatAmount } from "./amounts";
import { commissionOn } from "./commission";
import {
  addDelivery,
  canRefund,
  closeWithPenalty,
  completeSale,
  deliveryToBuyer,
  registerShipment,
} from "./fulfilment";
import { randomDigits } from "./ids";
import { type Item, isSentByShop } from "./items";
import { endExpiredAccounts } from "./ordering";
import { notifyBuyerOrSeller } from "./orderNotifications";
import { receiveMoney } from "./paying";
import { type Purchase, REFUND_WINDOW, sellerIdOf } from "./purchases";
import { refusal } from "./refusal";
import type { World } from "./world";

interface OrderStep {
  label: string;
  /**
   * Must not change anything, since it is called for every step whenever the steps are listed.
   */
  isAvailable(purchase: Purchase, item: Item): boolean;
  run(world: World, purchase: Purchase): void;
}

const newParcel = () => ({ company: "CJGLS", invoiceNumber: randomDigits(12) }) as const;

const awaitsDeposit = ({ status }: Purchase) => status === "ACCEPTED";

/**
 * While the buyer can still cancel, nothing is to be sent. Direct trades have no parcel at all.
 */
const awaitsShipment = (purchase: Purchase) =>
  purchase.status === "PAID" && purchase.transactionType !== "DIRECT" && !canRefund(purchase);

const isBeingInspected = ({ inspection }: Purchase) => inspection?.status === "PENDING";

function advanceDelivery(world: World, purchase: Purchase) {
  // Only the first delivery moves, so a later parcel, such as the one from the centre to the
  // buyer, has to stand before the earlier ones.
  const [delivery] = purchase.deliveries;
  if (!delivery) return;
  const now = Date.now();
  // One stage per call: PENDING becomes ON_GOING, and the next call makes it ARRIVED.
  Object.assign(delivery, { status: delivery.status === "PENDING" ? "ON_GOING" : "ARRIVED", updatedAt: now });
  // The rest happens on arrival only. The parcel step is closed for an arrived delivery, which
  // keeps these notifications from being repeated.
  if (delivery.status !== "ARRIVED") return;
  if (delivery.type === "S2I") {
    // Opens pass, reject and fake, which all wait for a PENDING inspection.
    purchase.inspection = { status: "PENDING", isFake: false, createdAt: now, updatedAt: now };
    for (const action of ["BuyerDeliveryS2IArrived", "SellerDeliveryS2IArrived"] as const)
      notifyBuyerOrSeller(world, action, purchase, "상품이 베스크랩에 도착했어요", "검수를 시작해요.");
  }
  if (deliveryToBuyer(purchase)) {
    notifyBuyerOrSeller(
      world,
      "BuyerDeliveryArrived",
      purchase,
      "상품이 도착했어요",
      "48시간 안에 구매를 확정해 주세요.",
    );
    notifyBuyerOrSeller(
      world,
      "SellerDelivery2BArrived",
      purchase,
      "상품이 구매자에게 도착했어요",
      "구매가 확정되면 판매 대금을 보내 드려요.",
    );
  }
}

function endInspection({ inspection }: Purchase, result: Partial<Purchase["inspection"]>) {
  // Merges the result into the inspection, so createdAt and an isFake that is not given stay as
  // they were.
  if (inspection) Object.assign(inspection, { ...result, updatedAt: Date.now() });
}

/** What the bank, couriers, inspectors and time can do to an order. */
const ORDER_STEPS = {
  deposit: { label: "입금 확인", isAvailable: awaitsDeposit, run: receiveMoney },
  lapse: {
    label: "입금 없이 30분이 지남",
    // Other unpaid orders have no account that could expire.
    isAvailable: (purchase) =>
      awaitsDeposit(purchase) && purchase.payments.some(({ virtualAccount }) => virtualAccount),
    run(world, { payments }) {
      // The dates must change first, because endExpiredAccounts receives only the world and is not
      // told which order is meant.
      for (const { virtualAccount } of payments) if (virtualAccount) virtualAccount.expireAt = Date.now();
      endExpiredAccounts(world);
    },
  },
  final: {
    label: "취소할 수 있는 5분이 지남",
    isAvailable: canRefund,
    run(_world, purchase) {
      // Moves the payment to one second beyond the window instead of waiting. Once canRefund no
      // longer holds, a paid order that is not a direct trade awaits shipment.
      purchase.paidAt = Date.now() - REFUND_WINDOW - 1000;
    },
  },
  ship: {
    label: "판매자 대신 발송",
    isAvailable: awaitsShipment,
    // Acts as the seller, with a new invoice number for each parcel.
    run: (world, { id, itemId }) =>
      registerShipment(world, world.users.getOrThrow(sellerIdOf(world, { itemId })), id, newParcel(), {}),
  },
  overdue: {
    label: "발송 없이 48시간이 지남",
    // Items that the shop sends are left out, because their seller cannot be late.
    isAvailable: (purchase, item) => awaitsShipment(purchase) && !isSentByShop(item),
    run: (world, purchase) => closeWithPenalty(world, purchase, "DELIVERY_DUE_DATE_OVER"),
  },
  parcel: {
    label: "택배 이동",
    // Ignores the order's status, so the parcel of a closed order still travels back to the seller
    // after a rejection.
    isAvailable: ({ deliveries: [delivery] }) => delivery?.status === "PENDING" || delivery?.status === "ON_GOING",
    run: advanceDelivery,
  },
  pass: {
    label: "검수 합격",
    isAvailable: isBeingInspected,
    run(world, purchase) {
      endInspection(purchase, { status: "COMPLETED" });
      // The new delivery is PENDING, which opens the parcel step again for the way to the buyer.
      addDelivery(purchase, "I2B", newParcel());
      notifyBuyerOrSeller(
        world,
        "BuyerInspectionReal",
        purchase,
        "검수에 합격했어요",
        "베스크랩에서 상품을 보내 드려요.",
      );
      notifyBuyerOrSeller(
        world,
        "SellerInspectionReal",
        purchase,
        "검수에 합격했어요",
        "베스크랩에서 구매자에게 보내 드려요.",
      );
    },
  },
  reject: {
    label: "검수 불합격: 적지 않은 하자",
    isAvailable: isBeingInspected,
    run(world, purchase) {
      // CANCELED marks a rejection; a fake counts as a COMPLETED inspection with isFake set.
      // Unlike a fake, a rejected item gets a parcel back to the seller.
      endInspection(purchase, { status: "CANCELED" });
      addDelivery(purchase, "I2S", newParcel());
      closeWithPenalty(world, purchase, "UNWRITTEN_CONTAMINATION");
    },
  },
  fake: {
    label: "검수 불합격: 가품",
    isAvailable: isBeingInspected,
    run(world, purchase) {
      endInspection(purchase, { status: "COMPLETED", isFake: true });
      closeWithPenalty(world, purchase, "FAKE_ITEM");
    },
  },
  unanswered: {
    label: "확정 요청 뒤 30분이 지남",
    isAvailable: ({ status, confirmRequest }) => status === "PAID" && confirmRequest === "PENDING",
    run(_world, purchase) {
      // Leaves the order PAID; only the request is settled, as if the other side had answered.
      purchase.confirmRequest = "COMPLETED";
    },
  },
  unconfirmed: {
    label: "도착 뒤 48시간이 지남",
    isAvailable: (purchase) => deliveryToBuyer(purchase)?.status === "ARRIVED",
    run: completeSale,
  },
  settle: {
    label: "판매 대금 정산",
    isAvailable: ({ status, settledAt }) => status === "SOLD" && !settledAt,
    run(world, purchase) {
      const { settlement } = commissionOn(world, world.items.getOrThrow(purchase.itemId));
      // Closes this step, so the seller is not paid twice. The amount is not stored, only named in
      // the notification.
      purchase.settledAt = Date.now();
      notifyBuyerOrSeller(
        world,
        "SellerPurchaseSettled",
        purchase,
        "정산이 완료되었어요",
        `${formatAmount(settlement)}원을 보내 드렸어요.`,
      );
    },
  },
  penalty: {
    label: "페널티 결제",
    // A penalty of 0 needs no payment and never opens this step.
    isAvailable: ({ penalty }) => penalty !== undefined && penalty.amount > 0 && !penalty.executedAt,
    run(_world, { penalty }) {
      if (penalty) penalty.executedAt = Date.now();
    },
  },
} satisfies Record<string, OrderStep>;

export function availableSteps({ items }: World, purchase: Purchase): [name: string, step: OrderStep][] {
  const item = items.getOrThrow(purchase.itemId);
  // Keeps the order in which the steps are declared above.
  return Object.entries<OrderStep>(ORDER_STEPS).filter(([, { isAvailable }]) => isAvailable(purchase, item));
}

export function takeStep(world: World, purchase: Purchase, name: string): Purchase {
  // An unknown name and a step that is not open both leave step undefined and are refused alike.
  const [, step] = availableSteps(world, purchase).find(([open]) => open === name) ?? [];
  if (!step) throw refusal("이 거래에는 지금 할 수 없는 일입니다.");
  step.run(world, purchase);
  return purchase;
}
