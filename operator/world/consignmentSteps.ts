import { listingsOf } from "./consignmentRequests";
import { type Consignment, DAYS_TO_SHIP, draftOf, takeOffSale } from "./consignments";
import { DAY } from "./durations";
import { newId, newNumber } from "./ids";
import { notify } from "./notices";
import { refusal } from "./refusal";
import type { World } from "./world";

/** Three months are 89 to 92 days long: after so many, part of the week for the decision is always left. */
export const DAYS_UNTIL_EXPIRED = 93;

interface Step {
  label: string;
  isOpen: (request: Consignment) => boolean;
  /** Gives what changes in the request. */
  take: (request: Consignment, world: World) => Partial<Consignment>;
  /** What the seller is told. */
  notice?: string;
}

const at =
  (...statuses: Consignment["status"][]) =>
  ({ status }: Consignment) =>
    statuses.includes(status);

const isInspected = (request: Consignment) => request.status === "LAB_ARRIVAL" && request.item !== undefined;
const awaitsInspection = (request: Consignment) => request.status === "LAB_ARRIVAL" && !request.item;
const isListed = (request: Consignment) => at("HALF_SETTLE", "EXTEND")(request) && request.item?.status === "PUBLISHED";
const hasMissedDeadline = ({ canceledExpiredReason }: Consignment) =>
  canceledExpiredReason === "INVOICE_REGISTRATION_DEADLINE";

function awaitsReturn({ status, parcels: [latest], canceledExpiredReason }: Consignment) {
  return latest?.type === "R2I" && (status === "CANCELED" || canceledExpiredReason === "EXTENSION_EXPIRED");
}

const estimate = (label: string, offers: Consignment["offers"]): Step => ({
  label,
  isOpen: isInspected,
  take: () => ({ status: "CONFIRM", offers, estimatedAt: Date.now() }),
  notice: "최종 견적이 도착했어요.",
});

/** What staff, couriers and time do to a request. */
const steps: Record<string, Step> = {
  invite: {
    label: "1차 견적 다시 보내기",
    isOpen: (request) => request.status === "PRE_CONFIRM" || hasMissedDeadline(request),
    take: () => ({
      status: "PRE_CONFIRM",
      invitedAt: Date.now(),
      canceledReason: undefined,
      canceledExpiredReason: undefined,
    }),
    notice: "1차 견적이 도착했어요. 2일 안에 상품을 보내주세요.",
  },
  lapse: {
    label: "발송 기한 넘기기",
    isOpen: at("PRE_CONFIRM"),
    take: () => ({
      status: "CANCELED",
      canceledReason: "EXPIRED",
      canceledExpiredReason: "INVOICE_REGISTRATION_DEADLINE",
      invitedAt: Date.now() - (DAYS_TO_SHIP + 1) * DAY,
    }),
  },
  receive: {
    label: "입고",
    isOpen: at("IN_REGIST"),
    take: ({ parcels }) => ({
      status: "LAB_ARRIVAL",
      parcels: parcels.map((parcel) => ({ ...parcel, status: "ARRIVED" })),
    }),
    notice: "상품이 베스크랩에 도착했어요.",
  },
  pass: {
    label: "검수 합격",
    isOpen: awaitsInspection,
    take(request, world) {
      const [model] = listingsOf(world, request.productId);
      return {
        item: model && draftOf(model, { id: newId("IT"), sellerId: request.sellerId, price: request.estimate }),
      };
    },
  },
  reject: {
    label: "검수 불합격",
    isOpen: awaitsInspection,
    take: () => ({ status: "CANCELED", canceledReason: "NON_PASS", remark: "안감의 오염이 심해 판매할 수 없습니다." }),
    notice: "검수 기준을 통과하지 못해 반송됩니다.",
  },
  estimate: estimate("최종 견적: 위탁", ["CONSIGNMENT"]),
  estimateBoth: estimate("최종 견적: 위탁과 매입", ["CONSIGNMENT", "BUYOUT"]),
  estimateBuyout: estimate("최종 견적: 매입", ["BUYOUT"]),
  publish: {
    label: "촬영하고 판매 시작",
    isOpen: (request) => request.status === "HALF_SETTLE" && request.item?.status === "DRAFT",
    take({ item }, world) {
      const now = Date.now();
      return {
        item:
          item && world.items.add({ ...item, status: "PUBLISHED", createdAt: now, updatedAt: now, publishedAt: now }),
      };
    },
    notice: "상품이 등록되었어요.",
  },
  sell: {
    label: "판매 완료",
    isOpen: (request) => at("HALF_SETTLE", "EXTEND")(request) && request.item?.status !== "DRAFT",
    take({ item }) {
      if (item?.status === "PUBLISHED") item.status = "SOLD";
      return { status: "SOLD", offers: ["CONSIGNMENT"] };
    },
    notice: "상품이 판매되었어요.",
  },
  expire: {
    label: "판매 기간 넘기기",
    isOpen: isListed,
    take(request) {
      takeOffSale(request);
      const ending = { status: "EXPIRED", offers: ["CONSIGNMENT"] } as const;
      return request.status === "EXTEND"
        ? { ...ending, canceledReason: "EXPIRED", canceledExpiredReason: "EXTENSION_EXPIRED" }
        : { ...ending, estimatedAt: Date.now() - DAYS_UNTIL_EXPIRED * DAY };
    },
    notice: "판매 기간이 끝났어요.",
  },
  settle: {
    label: "정산",
    isOpen: at("SOLD"),
    take: () => ({ status: "REST_SETTLE" }),
    notice: "정산이 완료되었어요.",
  },
  sendBack: {
    label: "반송 발송",
    isOpen: awaitsReturn,
    take: ({ parcels }) => ({
      parcels: [{ type: "I2R", company: "CJGLS", invoiceNumber: newNumber(12), status: "ON_GOING" }, ...parcels],
    }),
    notice: "상품을 반송했어요.",
  },
};

export const openConsignmentSteps = (request: Consignment) =>
  Object.entries(steps).filter(([, { isOpen }]) => isOpen(request));

export function takeConsignmentStep(world: World, request: Consignment, name: string): Consignment {
  const [, step] = openConsignmentSteps(request).find(([open]) => open === name) ?? [];
  if (!step) throw refusal("지금은 진행할 수 없는 단계입니다.");
  Object.assign(request, step.take(request, world));
  if (step.notice) {
    notify(world, {
      userId: request.sellerId,
      type: "TRANSACTION",
      title: "위탁 / 매입",
      body: `${world.products.need(request.productId).name}: ${step.notice}`,
      deepLink: "vesk://vesk-fifty-items",
    });
  }
  return request;
}
