import {
  type ChatRoomDto,
  type ChatRoomDto_Participant,
  ChatRoomDto_ChattingEnableStatus as EnableStatus,
  ChatRoomDto_Role as Role,
} from "@/api/protocol/records/chat";
import { ItemDto_Status as ItemStatus } from "@/api/protocol/records/item";
import { PurchaseDto_Status as PurchaseStatus } from "@/api/protocol/records/purchase";

const CANCELED = "거래\n취소";
const DONE = "거래\n완료";

const statusTexts: Partial<Record<number, string>> = {
  [ItemStatus.CANCELED]: "삭제",
  [ItemStatus.CONCLUDED]: "판매중",
  [ItemStatus.SOLD]: DONE,
  [ItemStatus.SOLD_EXTERNAL]: DONE,
  [ItemStatus.PAID]: DONE,
  [ItemStatus.FAKE]: "거래/취소",
};

const paid: readonly (number | undefined)[] = [PurchaseStatus.PAID, PurchaseStatus.ON_DELIVERY, PurchaseStatus.SOLD];

type Room = Pick<ChatRoomDto, "item" | "purchase" | "chattingEnableStatus">;

/** The text on the item's picture in the list of rooms. Items on sale have none. */
export function stampOf({ item, purchase, chattingEnableStatus }: Room, me?: ChatRoomDto_Participant) {
  const status = item?.status ?? ItemStatus.UNRECOGNIZED;
  if (status === ItemStatus.PUBLISHED) return undefined;
  if (chattingEnableStatus === EnableStatus.PURCHASE_PENALTY) return CANCELED;

  const text = statusTexts[status] ?? "";
  if (me?.role === Role.SELLER) return text;
  if (me?.role !== Role.BUYER) return "";
  const hasBought = purchase?.buyerId === me.userId && paid.includes(purchase.status) && text === DONE;
  return !hasBought && chattingEnableStatus === EnableStatus.USER_BAN ? CANCELED : text;
}
