import { useQuery } from "@apollo/client/react";
import type { ResultOf } from "gql.tada";
import { useEffect } from "react";
import graphqlClient from "@/api/graphql/client";
import { CHECK_BANNED_USER } from "@/api/graphql/documents/seller";
import { makeUserScopedVar } from "@/session/signOut";

export const EnumBannedChatRoom = {
  Active: "ACTIVE",
  BanByMe: "BAN_BY_ME",
  BanByOther: "BAN_BY_OTHER",
  Withdraw: "WITHDRAW",
} as const;
export type EnumBannedChatRoom = (typeof EnumBannedChatRoom)[keyof typeof EnumBannedChatRoom];

/** Whether the two users of the open chat room may write to each other. */
export const bannedChatRoom = makeUserScopedVar<EnumBannedChatRoom>("ACTIVE");

let roomPeerId: string | undefined;

/** Resets the state for a newly opened room. From then on, only answers about its other user count. */
export function resetBanState(peerId: string) {
  roomPeerId = peerId;
  bannedChatRoom("ACTIVE");
}

type Bans = Pick<
  NonNullable<ResultOf<typeof CHECK_BANNED_USER>["checkBannedUser"]>,
  "isUserBannedTarget" | "isTargetBannedUser"
>;

export function updateBannedStatusVar(userId: string, bans?: Bans | null) {
  if (!bans || userId !== roomPeerId) return;
  if (bans.isUserBannedTarget) bannedChatRoom("BAN_BY_ME");
  else if (bans.isTargetBannedUser) bannedChatRoom("BAN_BY_OTHER");
  // A user who has deleted their account stays "WITHDRAW", although nobody is blocked.
  else if (bannedChatRoom() !== "WITHDRAW") bannedChatRoom("ACTIVE");
}

/** Fetches which of the two users has blocked the other. Also works after the calling sheet has closed. */
export async function readBanState(userId: string, isChattingRoom = false) {
  const { data } = await graphqlClient.query({
    query: CHECK_BANNED_USER,
    variables: { checkBannedUserInput: { userId, isChattingRoom } },
    fetchPolicy: "network-only",
  });
  updateBannedStatusVar(userId, data?.checkBannedUser);
  return data?.checkBannedUser;
}

/** Returns which of the two users has blocked the other. All values are undefined until the server has answered. */
export function useCheckBanState(userId: string, isChattingRoom = false) {
  const { data, refetch } = useQuery(CHECK_BANNED_USER, {
    variables: { checkBannedUserInput: { userId, isChattingRoom } },
    fetchPolicy: "network-only",
    skip: !userId,
  });
  const state = data?.checkBannedUser;
  useEffect(() => updateBannedStatusVar(userId, state), [userId, state]);

  return {
    isUserBan: state?.isUserBannedTarget,
    isSellerBan: state?.isTargetBannedUser,
    isAvailableUserBan: state?.isAvailableUserBan,
    refetch,
  };
}
