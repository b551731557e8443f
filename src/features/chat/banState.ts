import { useQuery } from "@apollo/client/react";
import type { ResultOf } from "gql.tada";
import { useEffect } from "react";
import graphqlClient from "@/api/graphql/client";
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

let roomPeerId: string | undefined;

/** Each room starts afresh, and from now on only what is learnt about its other party counts. */
export function beginBanState(peerId: string) {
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
  // That nobody has blocked anybody does not bring back who has left.
  else if (bannedChatRoom() !== "WITHDRAW") bannedChatRoom("ACTIVE");
}

/** Asks anew who of the two has blocked the other, also for a sheet that has gone meanwhile. */
export async function readBanState(userId: string, isChattingRoom = false) {
  const { data } = await graphqlClient.query({
    query: CHECK_BANNED_USER,
    variables: { checkBannedUserInput: { userId, isChattingRoom } },
    fetchPolicy: "network-only",
  });
  updateBannedStatusVar(userId, data?.checkBannedUser);
  return data?.checkBannedUser;
}

/** Who of the signed-in person and another has blocked the other. All is unknown until the server has answered. */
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
