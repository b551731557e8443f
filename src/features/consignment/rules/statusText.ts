import type { PbRequestedItemStatusEnum } from "@/api/graphql/consignmentEnums";
import { isShipByExpired } from "@/features/consignment/rules/deadlines";
import {
  awaitsPhotos,
  inspectionRemark,
  isBoughtOut,
  isBuyoutOpen,
  isCanceledByDeadline,
  isExtensionOver,
  isOnSale,
  isSold,
  offersBuyout,
  offersConsignment,
} from "@/features/consignment/rules/facts";
import type { RequestedItem } from "@/features/consignment/service/requestedItem";

interface StatusText {
  /** Rows are checked in order. A row without `when` always matches. */
  when?: (request: RequestedItem) => boolean;
  text: string;
  /** Adds a line about the ship-by deadline below the text. */
  shipping?: "due" | "missed";
}

const SOLD = "상품이 판매되었습니다.\n구매 확정 후 정산이 진행됩니다.";

const whenSold: StatusText[] = [
  { when: isBoughtOut, text: "매입이 확정되었습니다.\n1영업일 이내 정산이 진행될 예정입니다." },
  { text: SOLD },
];

const texts: Partial<Record<PbRequestedItemStatusEnum, StatusText[]>> = {
  PRE_CONFIRM: [
    {
      when: isShipByExpired,
      text: "운송장 등록 기한이 마감되었습니다.\n궁금한 사항은 자주 묻는 질문을 확인해주세요.",
      shipping: "missed",
    },
    { text: "신청이 완료되었습니다.\n선불 택배로 상품을 보내주세요.", shipping: "due" },
  ],
  IN_REGIST: [{ text: "운송장이 등록되었습니다. \n궁금한 사항은 자주 묻는 질문을 확인해주세요." }],
  LAB_ARRIVAL: [{ text: "견적서를 확인 중입니다.\n입고 후 영업일 기준 3일내 안내드릴게요." }],
  CONFIRM: [
    {
      when: (request) => !isBuyoutOpen(request),
      text: "견적이 확정되었습니다.\n판매를 확정하면 빠른 판매가 이루어집니다.",
    },
    {
      when: (request) => offersConsignment(request) && offersBuyout(request),
      text: "위탁 및 매입 견적이 확정되었습니다.\n이 상품은 매입을 통해 빠른 정산이 가능합니다.",
    },
    { text: "매입 견적이 확정되었습니다.\n이 상품은 매입을 통해 빠른 정산이 가능합니다." },
  ],
  HALF_SETTLE: [
    { when: isBuyoutOpen, text: "매입으로 즉시 판매가 가능합니다.\n즉시 판매 시 빠른 정산을 해드립니다." },
    { when: awaitsPhotos, text: "사진 촬영이 완료 된 후\n고객님의 상품을 확인하실 수 있습니다." },
    { when: isOnSale, text: "상품이 등록되었습니다.\n상세페이지에서 확인해 보세요." },
    { when: isSold, text: SOLD },
  ],
  SOLD: whenSold,
  REST_REQUEST: whenSold,
  REST_SETTLE: [
    { when: isBoughtOut, text: "정산이 완료 되었습니다.\n베스크 매입을 이용해 주셔서 감사합니다." },
    { text: "정산이 완료 되었습니다.\n위탁을 이용해 주셔서 감사합니다." },
  ],
  CANCELED: [
    {
      when: (request) => inspectionRemark(request) !== "",
      text: "검수 기준을 통과하지 못해 반송되었습니다.\n궁금한 사항은 자주 묻는 질문을 확인해 주세요.",
    },
    {
      when: (request) => isCanceledByDeadline(request) && isShipByExpired(request),
      text: "운송장 등록 기한이 마감되었습니다. \n궁금한 사항은 자주 묻는 질문을 확인해주세요.",
      shipping: "missed",
    },
    { text: "반송 신청이 완료되었습니다.\n궁금한 사항은 자주 묻는 질문을 확인해주세요." },
  ],
  EXPIRED: [
    { when: isExtensionOver, text: "상품이 판매되지 않았습니다.\n고객님의 주소로 상품이 반송됩니다." },
    { text: "3개월 이내에\n상품이 판매되지 않았습니다." },
  ],
  DELETED: [{ text: "위탁 이용이 종료되었습니다.\n이용해 주셔서 감사합니다." }],
  EXTEND: [{ text: "판매가 계속 유지됩니다.\n상품 상세페이지에서 확인해보세요." }],
};

/** The text for a request's status. Undefined for some statuses. */
export function statusText(request: RequestedItem): StatusText | undefined {
  return texts[request.status ?? "DELETED"]?.find(({ when }) => when?.(request) ?? true);
}
