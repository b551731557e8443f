/*
 * Moves a consignment request through the stages that do not depend on the seller, using a table
 * of named steps. `takeConsignmentStep` looks for the name among the steps open now, merges the
 * fields from `getChanges` into the request, and then notifies the seller if the step has a
 * notice. What is open is computed afresh from the request's status, item, newest parcel and
 * cancellation reason. No step here sets IN_REGIST, HALF_SETTLE or EXTEND, so a request gets past
 * those points only through changes made elsewhere.
 */
import { listingsOf } from "./consignmentRequests";
import { type Consignment, DAYS_TO_SHIP, draftOf, takeOffSale } from "./consignments";
import { DAY } from "./durations";
import { newId, randomDigits } from "./ids";
import { notify } from "./notifications";
import { refusal } from "./refusal";
import { announceNewItem } from "./selling";
import type { World } from "./world";

/**
 * Three months have 89 to 92 days. With 93, the period is always over, and some of the seller's week to decide is left.
 */
export const DAYS_UNTIL_EXPIRED = 93;

interface Step {
  label: string;
  isAvailable: (request: Consignment) => boolean;
  /** Returns the fields of the request to change. */
  getChanges: (request: Consignment, world: World) => Partial<Consignment>;
  /** The text of the notification to the seller. */
  notice?: string;
}

const hasStatus =
  (...statuses: Consignment["status"][]) =>
  ({ status }: Consignment) =>
    statuses.includes(status);

/**
 * LAB_ARRIVAL covers the time before and after the inspection. Only the presence of the item tells
 * them apart, because "pass" leaves the status as it is.
 */
const isInspected = (request: Consignment) => request.status === "LAB_ARRIVAL" && request.item !== undefined;
const awaitsInspection = (request: Consignment) => request.status === "LAB_ARRIVAL" && !request.item;
const isListed = (request: Consignment) =>
  hasStatus("HALF_SETTLE", "EXTEND")(request) && request.item?.status === "PUBLISHED";
const hasMissedDeadline = ({ canceledExpiredReason }: Consignment) =>
  canceledExpiredReason === "INVOICE_REGISTRATION_DEADLINE";

/**
 * Only the newest parcel counts. "sendBack" puts an I2R parcel in front, which closes the step
 * after one use, and a request canceled before anything was sent has nothing to return. The reason
 * is tested too because a request whose extension ran out is EXPIRED, not CANCELED.
 */
function awaitsReturn({ status, parcels: [latest], canceledExpiredReason }: Consignment) {
  return latest?.type === "R2I" && (status === "CANCELED" || canceledExpiredReason === "EXTENSION_EXPIRED");
}

/**
 * The variants differ only in the options they offer. The amount in `estimate` stays the one from
 * the first estimate.
 */
const estimate = (label: string, offers: Consignment["offers"]): Step => ({
  label,
  isAvailable: isInspected,
  getChanges: () => ({ status: "CONFIRM", offers, estimatedAt: Date.now() }),
  notice: "최종 견적이 도착했어요.",
});

/** What staff, couriers and time can do to a request. */
const steps: Record<string, Step> = {
  invite: {
    label: "1차 견적 다시 보내기",
    // A lapsed request is CANCELED, so it is recognized by its reason and can be invited again.
    isAvailable: (request) => request.status === "PRE_CONFIRM" || hasMissedDeadline(request),
    // The undefined values matter: `Object.assign` copies them over the old reasons. Otherwise the
    // request would still count as one that missed its deadline.
    getChanges: () => ({
      status: "PRE_CONFIRM",
      invitedAt: Date.now(),
      canceledReason: undefined,
      canceledExpiredReason: undefined,
    }),
    notice: "1차 견적이 도착했어요. 2일 안에 상품을 보내주세요.",
  },
  lapse: {
    label: "발송 기한 넘기기",
    isAvailable: hasStatus("PRE_CONFIRM"),
    // Moves the invitation 3 days back (2 + 1), so that the time to ship is also over when counted
    // from `invitedAt`.
    getChanges: () => ({
      status: "CANCELED",
      canceledReason: "EXPIRED",
      canceledExpiredReason: "INVOICE_REGISTRATION_DEADLINE",
      invitedAt: Date.now() - (DAYS_TO_SHIP + 1) * DAY,
    }),
  },
  receive: {
    label: "입고",
    isAvailable: hasStatus("IN_REGIST"),
    getChanges: ({ parcels }) => ({
      status: "LAB_ARRIVAL",
      parcels: parcels.map((parcel) => ({ ...parcel, status: "ARRIVED" })),
    }),
    notice: "상품이 베스크랩에 도착했어요.",
  },
  pass: {
    label: "검수 합격",
    isAvailable: awaitsInspection,
    // The draft is held only by the request, and "publish" adds it to the shop's items. Its price
    // is the estimate, not the price of the copied listing.
    getChanges(request, world) {
      const [model] = listingsOf(world, request.productId);
      return {
        item: model && draftOf(model, { id: newId("IT"), sellerId: request.sellerId, price: request.estimate }),
      };
    },
  },
  reject: {
    label: "검수 불합격",
    isAvailable: awaitsInspection,
    getChanges: () => ({
      status: "CANCELED",
      canceledReason: "NON_PASS",
      remark: "안감의 오염이 심해 판매할 수 없습니다.",
    }),
    notice: "검수 기준을 통과하지 못해 반송됩니다.",
  },
  estimate: estimate("최종 견적: 위탁", ["CONSIGNMENT"]),
  estimateBoth: estimate("최종 견적: 위탁과 매입", ["CONSIGNMENT", "BUYOUT"]),
  estimateBuyout: estimate("최종 견적: 매입", ["BUYOUT"]),
  publish: {
    label: "촬영하고 판매 시작",
    isAvailable: (request) => request.status === "HALF_SETTLE" && request.item?.status === "DRAFT",
    getChanges({ item: draft }, world) {
      const now = Date.now();
      const item =
        draft && world.items.add({ ...draft, status: "PUBLISHED", createdAt: now, updatedAt: now, publishedAt: now });
      if (item) announceNewItem(world, item);
      return { item };
    },
    notice: "상품이 등록되었어요.",
  },
  sell: {
    label: "판매 완료",
    // Wider than `isListed`: an item that is already SOLD does not block the step, only a draft
    // does.
    isAvailable: (request) => hasStatus("HALF_SETTLE", "EXTEND")(request) && request.item?.status !== "DRAFT",
    getChanges({ item }) {
      if (item?.status === "PUBLISHED") item.status = "SOLD";
      return { status: "SOLD", offers: ["CONSIGNMENT"] };
    },
    notice: "상품이 판매되었어요.",
  },
  expire: {
    label: "판매 기간 넘기기",
    isAvailable: isListed,
    // The first expiry moves `estimatedAt` 93 days back and gives no reason, so the seller can
    // still extend. An expiry from EXTEND is final: its reason is what opens "sendBack". The
    // status read here is still the old one, because the changes are merged afterwards.
    getChanges(request) {
      takeOffSale(request);
      const changes = { status: "EXPIRED", offers: ["CONSIGNMENT"] } as const;
      return request.status === "EXTEND"
        ? { ...changes, canceledReason: "EXPIRED", canceledExpiredReason: "EXTENSION_EXPIRED" }
        : { ...changes, estimatedAt: Date.now() - DAYS_UNTIL_EXPIRED * DAY };
    },
    notice: "판매 기간이 끝났어요.",
  },
  settle: {
    label: "정산",
    isAvailable: hasStatus("SOLD"),
    getChanges: () => ({ status: "REST_SETTLE" }),
    notice: "정산이 완료되었어요.",
  },
  sendBack: {
    label: "반송 발송",
    isAvailable: awaitsReturn,
    getChanges: ({ parcels }) => ({
      parcels: [{ type: "I2R", company: "CJGLS", invoiceNumber: randomDigits(12), status: "ON_GOING" }, ...parcels],
    }),
    notice: "상품을 반송했어요.",
  },
};

export const availableConsignmentSteps = (request: Consignment) =>
  Object.entries(steps).filter(([, { isAvailable }]) => isAvailable(request));

/**
 * An unknown name and a step that is not open now are refused alike, before anything changes.
 */
export function takeConsignmentStep(world: World, request: Consignment, name: string): Consignment {
  const [, step] = availableConsignmentSteps(request).find(([open]) => open === name) ?? [];
  if (!step) throw refusal("지금은 진행할 수 없는 단계입니다.");
  Object.assign(request, step.getChanges(request, world));
  if (step.notice) {
    notify(world, {
      userId: request.sellerId,
      type: "TRANSACTION",
      title: "위탁 / 매입",
      body: `${world.products.getOrThrow(request.productId).name}: ${step.notice}`,
      deepLink: "vesk://vesk-fifty-items",
    });
  }
  return request;
}
