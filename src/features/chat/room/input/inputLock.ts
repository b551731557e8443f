import type { EnumBannedChatRoom } from "@/features/chat/banState";

export interface RoomState {
  ban: EnumBannedChatRoom;
  isDeleted: boolean;
  isPenalized: boolean;
  /** The other user's account is no longer active. */
  isExpired: boolean;
}

/** Returns why the user cannot write in a room, or undefined if they can. */
export function lockReason({ ban, isDeleted, isPenalized, isExpired }: RoomState): string | undefined {
  if (ban === "BAN_BY_ME") return "내가 차단한 사용자입니다.";
  if (isDeleted || ban === "BAN_BY_OTHER") return "입력이 불가능한 채팅방입니다.";
  if (isPenalized) return "거래 취소로 입력이 불가능한 채팅방입니다.";
  return isExpired || ban === "WITHDRAW" ? "탈퇴한 사용자입니다." : undefined;
}

export const getChatPlaceholder = (state: RoomState) => lockReason(state) ?? "메세지를 작성해 주세요.";
