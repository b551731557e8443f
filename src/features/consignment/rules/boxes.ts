import { PbRequestedItemStatusEnum as Status } from "@/api/graphql/consignmentEnums";
import { isShipByExpired } from "@/features/consignment/rules/deadlines";
import {
  isCanceledByDeadline,
  isExtensionOver,
  offersBuyout,
  offersConsignment,
} from "@/features/consignment/rules/facts";
import type { RequestedItem } from "@/features/consignment/service/requestedItem";

export type BoxKind = "faq" | "preConfirm" | "delivery" | "estimate" | "settlement" | "settled" | "expired";

const boxes: Partial<Record<Status, (request: RequestedItem) => BoxKind | undefined>> = {
  PRE_CONFIRM: (request) => (isShipByExpired(request) ? "faq" : "preConfirm"),
  IN_REGIST: () => "delivery",
  CONFIRM: (request) => (request.item && offersConsignment(request) ? "estimate" : undefined),
  CANCELED: (request) => (isCanceledByDeadline(request) && isShipByExpired(request) ? "faq" : "delivery"),
  HALF_SETTLE: (request) => (offersConsignment(request) ? "settlement" : undefined),
  SOLD: () => "settlement",
  REST_REQUEST: () => "settlement",
  EXTEND: () => "expired",
  REST_SETTLE: () => "settled",
  EXPIRED: (request) => (isExtensionOver(request) ? "delivery" : "expired"),
};

/** The box at the end of a request's card. Undefined if its status has none. */
export const boxOf = (request: RequestedItem) => boxes[request.status ?? Status.Deleted]?.(request);

export function showsBuyoutBox(request: RequestedItem): boolean {
  const { status, buyoutStatus } = request;
  return Boolean(buyoutStatus) && offersBuyout(request) && (status === Status.Confirm || status === Status.HalfSettle);
}
