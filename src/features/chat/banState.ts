import { useQuery } from "@apollo/client/react";
import type { ResultOf } from "gql.tada";
import { useEffect } from "react";
import { CHECK_BANNED_USER } from "@/api/graphql/documents/seller";
import { makePersonalVar } from "@/session/signOut";

export const EnumBannedChatRoom = {
  Active: "ACTIVE",
  BanByMe: "BAN_BY_ME",
  BanByOther: "BAN_BY_OTHER",
  Withdraw: "WITHDRAW",
} as const;
export type EnumBannedChatRoom = (typeof EnumBannedChatRoom)[keyof typeof EnumBannedChatRoom];

/** Whether the two people of the open chat room may write to each other. */
export const bannedChatRoom = makePersonalVar<EnumBannedChatRoom>("ACTIVE");

export function updateBannedStatusVar({ checkBannedUser }: ResultOf<typeof CHECK_BANNED_USER>) {
  if (!checkBannedUser) return;
  if (checkBannedUser.isUserBannedTarget) bannedChatRoom("BAN_BY_ME");
  else bannedChatRoom(checkBannedUser.isTargetBannedUser ? "BAN_BY_OTHER" : "ACTIVE");
}

/** Who of the signed-in person and another has blocked the other. All is unknown until the server has answered. */
export function useCheckBanState(userId: string, isChattingRoom = false) {
  const { data, refetch } = useQuery(CHECK_BANNED_USER, {
    variables: { checkBannedUserInput: { userId, isChattingRoom } },
    fetchPolicy: "network-only",
    skip: !userId,
  });
  useEffect(() => {
    if (data) updateBannedStatusVar(data);
  }, [data]);

  const state = data?.checkBannedUser;
  return {
    isUserBan: state?.isUserBannedTarget,
    isSellerBan: state?.isTargetBannedUser,
    isAvailableUserBan: state?.isAvailableUserBan,
    refetch,
  };
}
