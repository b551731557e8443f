import type { DeliveryStatusEnum, DeliveryTypeEnum, PurchaseStatusEnum } from "@/api/graphql/enums";
import { colors } from "@/tokens/colors";

export interface DeliveryStatusStep {
  label: string;
  /** True if the order has reached this step. */
  active: boolean;
  /** Shown below a reached step: a tag for the type "tooltip", or else a link that tracks the parcel. */
  status?: string;
  type?: "tooltip" | "text";
  color?: string;
}

/** The fields of an order that determine its progress. */
export interface OrderProgress {
  status: PurchaseStatusEnum;
  penalty?: object | null;
  /** The current delivery is the first. */
  deliveries?: readonly { type: DeliveryTypeEnum; status: DeliveryStatusEnum }[] | null;
  inspection?: { status: string; isFake?: boolean | null } | null;
}

/** True while the order waits for the money, for example for a deposit. */
export const isUnpaid = ({ status }: Pick<OrderProgress, "status">) =>
  status === "NEGOTIATING" || status === "ACCEPTED";

type StepText = Pick<DeliveryStatusStep, "status" | "type" | "color">;
/** The text below a reached step, or false for a step that is not reached. */
type StepState = StepText | false;

const tag = (status: string, color: string): StepText => ({ status, type: "tooltip", color });
const link = (status: string): StepText => ({ status, type: "text" });

const REACHED: StepText = {};
/** Reserves the height of a tag while the bar is loading. */
const BLANK = tag("  ", colors.white);
const PAID = tag("결제 완료", colors.blue.blue700);
const CONFIRMED = tag("구매 확정", colors.blue.blue700);
const CANCELLED = tag("거래취소", colors.red.red800);
const PASSED = tag("합격", colors.green.green700);
const FAILED = tag("불합격", colors.red.red800);
const TRACK = link("배송 조회");
const TRACK_RETURN = link("반송 조회");

/** Returns a function that creates the steps of a bar from their states. Steps without a state are not reached. */
function createBar(...labels: string[]) {
  return (...states: StepState[]): DeliveryStatusStep[] =>
    labels.map((label, index) => ({ label, active: Boolean(states[index]), ...states[index] }));
}

const normal = createBar("거래 시작", "배송", "거래 종료");

export const defaultNormalPurchase = normal(BLANK);
const normalPurchase = normal(PAID);
const penaltyNormalPurchase = normal(CANCELLED);
const penaltyNormalOnDelivery = normal(PAID, TRACK, CANCELLED);

/** Returns undefined for an order that this bar cannot show. */
export function normalSteps(order: OrderProgress): DeliveryStatusStep[] | undefined {
  const { status, penalty, deliveries } = order;
  if (isUnpaid(order)) return normal();
  if (status === "CLOSED" && !penalty) return penaltyNormalPurchase;
  if (deliveries?.length === 0) return penalty ? penaltyNormalPurchase : normalPurchase;
  if (deliveries?.length !== 1) return undefined;
  return penalty ? penaltyNormalOnDelivery : normal(PAID, TRACK, status === "SOLD" && CONFIRMED);
}

const inspected = createBar("거래 시작", "판매자 발송", "입고/검수", "베스크랩 배송", "거래 종료");

export const defaultInspectionPurchase = inspected(BLANK);
const inspectionPurchase = inspected(PAID);
const inspectionArrival = inspected(PAID, TRACK);
const inspectionArrivalAndPending = inspected(PAID, TRACK, REACHED);
const penaltyInspectionPurchase = inspected(CANCELLED);
const penaltyInspectionI2B = inspected(PAID, REACHED, PASSED, TRACK, CANCELLED);
const penaltyInspectionI2S = inspected(PAID, REACHED, FAILED, TRACK_RETURN);
/** Only the seller sees the return delivery. */
const penaltyInspectionI2SForBuyer = inspected(PAID, REACHED, FAILED);
const penaltyInspectionS2IForSeller = penaltyInspectionI2SForBuyer;

export function hasPassedInspection({ inspection }: Pick<OrderProgress, "inspection">): boolean {
  return !inspection || (inspection.isFake === false && inspection.status !== "CANCELED");
}

export function inspectionSteps(order: OrderProgress, viewer: "buyer" | "seller"): DeliveryStatusStep[] | undefined {
  const { status, penalty, deliveries } = order;
  if (isUnpaid(order)) return inspected();
  if (status === "CLOSED" && !penalty) return penaltyInspectionPurchase;
  if (!deliveries) return undefined;

  const [delivery] = deliveries;
  if (!delivery) return penalty ? penaltyInspectionPurchase : inspectionPurchase;
  if (deliveries.length === 1) {
    if (penalty) return penaltyInspectionS2IForSeller;
    return delivery.status === "ARRIVED" ? inspectionArrivalAndPending : inspectionArrival;
  }
  if (penalty) {
    if (delivery.type !== "I2S") return penaltyInspectionI2B;
    return viewer === "buyer" ? penaltyInspectionI2SForBuyer : penaltyInspectionI2S;
  }

  const lastStep = status === "SOLD" && CONFIRMED;
  if (hasPassedInspection(order)) return inspected(PAID, REACHED, PASSED, TRACK, lastStep);
  if (viewer === "buyer") return inspected(PAID, REACHED, FAILED);
  return inspected(PAID, REACHED, FAILED, TRACK_RETURN, lastStep);
}

const direct = createBar("거래 시작", "거래 종료");

const directStatus = direct(PAID);

export function directSteps(order: OrderProgress): DeliveryStatusStep[] {
  const { status, penalty } = order;
  if (isUnpaid(order)) return direct();
  if (status === "CLOSED" && !penalty) return direct(CANCELLED);
  return status === "SOLD" ? direct(PAID, REACHED) : directStatus;
}
