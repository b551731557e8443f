import { grouped } from "./amounts";
import { commissionOn } from "./commission";
import { closeAgainstSeller, conclude, legToBuyer, mayStillWithdraw, ship, startLeg } from "./fulfilment";
import { newNumber } from "./ids";
import { tell } from "./orderNotices";
import { hasLapsed, receiveMoney } from "./paying";
import { type Purchase, REFUND_WINDOW, sellerIdOf } from "./purchases";
import { refusal } from "./refusal";
import type { World } from "./world";

interface OrderStep {
  label: string;
  isOpen(purchase: Purchase): boolean;
  take(world: World, purchase: Purchase): void;
}

const newParcel = () => ({ company: "CJGLS", invoiceNumber: newNumber(12) }) as const;

const waitsForMoney = (purchase: Purchase) => purchase.status === "ACCEPTED" && !hasLapsed(purchase);

const waitsForParcel = (purchase: Purchase) =>
  purchase.status === "PAID" && purchase.transactionType !== "DIRECT" && !mayStillWithdraw(purchase);

const isBeingInspected = ({ inspection }: Purchase) => inspection?.status === "PENDING";

function moveParcel(world: World, purchase: Purchase) {
  const [leg] = purchase.deliveries;
  if (!leg) return;
  const now = Date.now();
  Object.assign(leg, { status: leg.status === "PENDING" ? "ON_GOING" : "ARRIVED", updatedAt: now });
  if (leg.status !== "ARRIVED") return;
  if (leg.type === "S2I") purchase.inspection = { status: "PENDING", isFake: false, createdAt: now, updatedAt: now };
  if (legToBuyer(purchase))
    tell(world, "BuyerDeliveryArrived", purchase, "상품이 도착했어요", "48시간 안에 구매를 확정해 주세요.");
}

function endInspection({ inspection }: Purchase, verdict: Partial<Purchase["inspection"]>) {
  if (inspection) Object.assign(inspection, { ...verdict, updatedAt: Date.now() });
}

/** What the bank, couriers, inspectors and time do to an order behind the app. */
const ORDER_STEPS = {
  deposit: { label: "입금 확인", isOpen: waitsForMoney, take: receiveMoney },
  lapse: {
    label: "입금 없이 30분이 지남",
    isOpen: (purchase) => waitsForMoney(purchase) && purchase.payments.some(({ virtualAccount }) => virtualAccount),
    take(_world, { payments }) {
      for (const { virtualAccount } of payments) if (virtualAccount) virtualAccount.expireAt = Date.now() - 1000;
    },
  },
  final: {
    label: "취소할 수 있는 5분이 지남",
    isOpen: mayStillWithdraw,
    take(_world, purchase) {
      purchase.paidAt = Date.now() - REFUND_WINDOW - 1000;
    },
  },
  ship: {
    label: "판매자 대신 발송",
    isOpen: waitsForParcel,
    take: (world, { id, itemId }) => ship(world, world.users.need(sellerIdOf(world, { itemId })), id, newParcel(), {}),
  },
  overdue: {
    label: "발송 없이 48시간이 지남",
    isOpen: waitsForParcel,
    take: (world, purchase) => closeAgainstSeller(world, purchase, "DELIVERY_DUE_DATE_OVER"),
  },
  parcel: {
    label: "택배 이동",
    isOpen: ({ deliveries: [leg] }) => leg?.status === "PENDING" || leg?.status === "ON_GOING",
    take: moveParcel,
  },
  pass: {
    label: "검수 합격",
    isOpen: isBeingInspected,
    take(world, purchase) {
      endInspection(purchase, { status: "COMPLETED" });
      startLeg(purchase, "I2B", newParcel());
      tell(world, "BuyerInspectionReal", purchase, "검수에 합격했어요", "베스크랩에서 상품을 보내 드려요.");
    },
  },
  reject: {
    label: "검수 불합격: 적지 않은 하자",
    isOpen: isBeingInspected,
    take(world, purchase) {
      endInspection(purchase, { status: "CANCELED" });
      startLeg(purchase, "I2S", newParcel());
      closeAgainstSeller(world, purchase, "UNWRITTEN_CONTAMINATION");
    },
  },
  fake: {
    label: "검수 불합격: 가품",
    isOpen: isBeingInspected,
    take(world, purchase) {
      endInspection(purchase, { status: "COMPLETED", isFake: true });
      closeAgainstSeller(world, purchase, "FAKE_ITEM");
    },
  },
  unanswered: {
    label: "확정 요청 뒤 30분이 지남",
    isOpen: ({ status, confirmRequest }) => status === "PAID" && confirmRequest === "PENDING",
    take(_world, purchase) {
      purchase.confirmRequest = "COMPLETED";
    },
  },
  unconfirmed: {
    label: "도착 뒤 48시간이 지남",
    isOpen: (purchase) => legToBuyer(purchase)?.status === "ARRIVED",
    take: conclude,
  },
  settle: {
    label: "판매 대금 정산",
    isOpen: ({ status, settledAt }) => status === "SOLD" && !settledAt,
    take(world, purchase) {
      const { settlement } = commissionOn(world, world.items.need(purchase.itemId));
      purchase.settledAt = Date.now();
      tell(
        world,
        "SellerPurchaseSettled",
        purchase,
        "정산이 완료되었어요",
        `${grouped(settlement)}원을 보내 드렸어요.`,
      );
    },
  },
  penalty: {
    label: "페널티 결제",
    isOpen: ({ penalty }) => penalty !== undefined && penalty.amount > 0 && !penalty.executedAt,
    take(_world, { penalty }) {
      if (penalty) penalty.executedAt = Date.now();
    },
  },
} satisfies Record<string, OrderStep>;

export function openSteps(purchase: Purchase): [name: string, step: OrderStep][] {
  return Object.entries(ORDER_STEPS).filter(([, { isOpen }]) => isOpen(purchase));
}

export function takeStep(world: World, purchase: Purchase, name: string): Purchase {
  const [, step] = openSteps(purchase).find(([open]) => open === name) ?? [];
  if (!step) throw refusal("이 거래에는 지금 할 수 없는 일입니다.");
  step.take(world, purchase);
  return purchase;
}
