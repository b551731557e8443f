import type { DeliveryStatusEnum, DeliveryTypeEnum, PurchaseStatusEnum } from "@/api/graphql/enums";
import { colors } from "@/tokens/colors";

export interface DeliveryStatusStep {
  label: string;
  /** The order has come so far. */
  active: boolean;
  /** Stands under a step that is reached: as a tag for the type "tooltip", else as a link to the parcel's tracking. */
  status?: string;
  type?: "tooltip" | "text";
  color?: string;
}

/** What a bar reads of an order. */
export interface Course {
  status: PurchaseStatusEnum;
  penalty?: object | null;
  /** The leg under way first. */
  deliveries?: readonly { type: DeliveryTypeEnum; status: DeliveryStatusEnum }[] | null;
  inspection?: { status: string; isFake?: boolean | null } | null;
}

type Mark = Pick<DeliveryStatusStep, "status" | "type" | "color">;
/** A step that is reached, with what stands under it, or one that is not. */
type Cell = Mark | false;

const tag = (status: string, color: string): Mark => ({ status, type: "tooltip", color });
const link = (status: string): Mark => ({ status, type: "text" });

const REACHED: Mark = {};
/** Keeps the room of a tag while the bar waits. */
const BLANK = tag("  ", colors.white);
const PAID = tag("결제 완료", colors.blue.blue700);
const CONFIRMED = tag("구매 확정", colors.blue.blue700);
const CANCELLED = tag("거래취소", colors.red.red800);
const PASSED = tag("합격", colors.green.green700);
const FAILED = tag("불합격", colors.red.red800);
const TRACK = link("배송 조회");
const TRACK_RETURN = link("반송 조회");

/** Makes a bar's tables from their first cells: the steps behind those are not reached. */
function tablesOf(...labels: string[]) {
  return (...cells: Cell[]): DeliveryStatusStep[] =>
    labels.map((label, index) => ({ label, active: Boolean(cells[index]), ...cells[index] }));
}

const normal = tablesOf("거래 시작", "배송", "거래 종료");

export const defaultNormalPurchase = normal(BLANK);
const normalPurchase = normal(PAID);
const penaltyNormalPurchase = normal(CANCELLED);
const penaltyNormalOnDelivery = normal(PAID, TRACK, CANCELLED);

/** Nothing for an order that the bar cannot tell of. */
export function normalSteps({ status, penalty, deliveries }: Course): DeliveryStatusStep[] | undefined {
  if (status === "CLOSED" && !penalty) return penaltyNormalPurchase;
  if (deliveries?.length === 0) return penalty ? penaltyNormalPurchase : normalPurchase;
  if (deliveries?.length !== 1) return undefined;
  return penalty ? penaltyNormalOnDelivery : normal(PAID, TRACK, status === "SOLD" && CONFIRMED);
}

const inspected = tablesOf("거래 시작", "판매자 발송", "입고/검수", "베스크랩 배송", "거래 종료");

export const defaultInspectionPurchase = inspected(BLANK);
const inspectionPurchase = inspected(PAID);
const inspectionArrival = inspected(PAID, TRACK);
const inspectionArrivalAndPending = inspected(PAID, TRACK, REACHED);
const penaltyInspectionPurchase = inspected(CANCELLED);
const penaltyInspectionI2B = inspected(PAID, REACHED, PASSED, TRACK, CANCELLED);
const penaltyInspectionI2S = inspected(PAID, REACHED, FAILED, TRACK_RETURN);
/** The way back is the seller's business alone, once there is one. */
const penaltyInspectionI2SForBuyer = inspected(PAID, REACHED, FAILED);
const penaltyInspectionS2IForSeller = penaltyInspectionI2SForBuyer;

export function hasPassedInspection({ inspection }: Pick<Course, "inspection">): boolean {
  return !inspection || (inspection.isFake === false && inspection.status !== "CANCELED");
}

export function inspectionSteps(course: Course, viewer: "buyer" | "seller"): DeliveryStatusStep[] | undefined {
  const { status, penalty, deliveries } = course;
  if (status === "CLOSED" && !penalty) return penaltyInspectionPurchase;
  if (!deliveries) return undefined;

  const [leg] = deliveries;
  if (!leg) return penalty ? penaltyInspectionPurchase : inspectionPurchase;
  if (deliveries.length === 1) {
    if (penalty) return penaltyInspectionS2IForSeller;
    return leg.status === "ARRIVED" ? inspectionArrivalAndPending : inspectionArrival;
  }
  if (penalty) {
    if (leg.type !== "I2S") return penaltyInspectionI2B;
    return viewer === "buyer" ? penaltyInspectionI2SForBuyer : penaltyInspectionI2S;
  }

  const end = status === "SOLD" && CONFIRMED;
  if (hasPassedInspection(course)) return inspected(PAID, REACHED, PASSED, TRACK, end);
  return viewer === "buyer" ? inspected(PAID, REACHED, FAILED) : inspected(PAID, REACHED, FAILED, TRACK_RETURN, end);
}

const direct = tablesOf("거래 시작", "거래 종료");

const directStatus = direct(PAID);

export function directSteps({ status, penalty }: Course): DeliveryStatusStep[] {
  if (status === "CLOSED" && !penalty) return direct(CANCELLED);
  return status === "SOLD" ? direct(PAID, REACHED) : directStatus;
}
