import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { bootCustomerChatAs } from "@/navigation/links/customerChat";
import { isCustomerChatBooted, trackCustomerChat } from "@/platform/customerChat";
import { userVar } from "@/state/user/session";
import type { UserRecord } from "@/state/user/userRecord";

async function bootWithUser(user: UserRecord) {
  const [wasBooted] = await Promise.all([isCustomerChatBooted(), bootCustomerChatAs(user)]);
  if (wasBooted) trackCustomerChat("boot", { userId: user.id ?? "" });
}

/** Boots the customer chat for the current user, and again when the user changes. */
export function useChannelIoBoot() {
  const { id, nickname, phoneNumber } = useReactiveVar(userVar) ?? {};

  useEffect(() => {
    bootWithUser({ id, nickname, phoneNumber }).catch(() => undefined);
  }, [id, nickname, phoneNumber]);
}
