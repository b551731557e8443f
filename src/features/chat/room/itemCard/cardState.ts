import type { ItemStatusEnum, PurchaseStatusEnum } from "@/api/graphql/enums";
import { type ClientSideItemStatusEnum, getClientSideItemStatus } from "@/features/chat/itemStatus";
import type { EnumMyRole } from "@/features/chat/sourceId";

export interface Deal {
  myRole: EnumMyRole;
  itemStatus?: ItemStatusEnum | null;
  purchaseStatus?: PurchaseStatusEnum | null;
  isPenalized: boolean;
  /** One of the two users has blocked the other. */
  isBlocked: boolean;
}

export type CardAction = "editPrice" | "buy" | "sellInfo" | "buyInfo";

const stamps: Record<ClientSideItemStatusEnum, string | undefined> = {
  PUBLISHED: undefined,
  INPROCESS: "판매중",
  SOLD: "거래\n완료",
  DELETED: "삭제됨",
  PENALIZED: "거래\n취소",
};

const paid: readonly Deal["purchaseStatus"][] = ["PAID", "ON_DELIVERY", "SOLD"];

function actionFor(status: ClientSideItemStatusEnum, { myRole, purchaseStatus }: Deal): CardAction | undefined {
  if (myRole === "Unknown") return undefined;
  const isSeller = myRole === "Seller";
  const isClosed = purchaseStatus === "CLOSED";
  if (status === "PUBLISHED" && isSeller) return "editPrice";
  if (status === "PUBLISHED") return isClosed ? undefined : "buy";

  const hasOrder = status === "PENALIZED" || (status === "SOLD" && !isClosed && purchaseStatus !== "NEGOTIATING");
  if (!hasOrder) return undefined;
  return isSeller ? "sellInfo" : "buyInfo";
}

/** What the room's item card shows. A blocked buyer who has not paid for the item sees it as deleted. */
export function cardState(deal: Deal) {
  const { myRole, itemStatus, purchaseStatus, isPenalized, isBlocked } = deal;
  const status = getClientSideItemStatus(itemStatus, isPenalized);
  const isCompleted = getClientSideItemStatus(itemStatus, false) === "SOLD" && paid.includes(purchaseStatus);
  const isHidden = myRole !== "Seller" && isBlocked && !isCompleted;
  const shownStatus = isHidden ? getClientSideItemStatus("CANCELED", isPenalized) : status;

  return {
    stamp: stamps[shownStatus],
    action: actionFor(shownStatus, deal),
    isRejected: status === "PENALIZED",
    isDeleted: status === "DELETED" || isHidden,
    isPriceStruck: status === "SOLD" || status === "PENALIZED",
    canBeOpened: status !== "DELETED" && !(myRole === "Buyer" && isBlocked),
  };
}
