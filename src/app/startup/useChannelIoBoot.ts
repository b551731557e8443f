import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { bootCustomerChatAs } from "@/navigation/links/customerChat";
import { isCustomerChatBooted, trackCustomerChat } from "@/platform/customerChat";
import { userVar } from "@/state/person/session";
import type { UserRecord } from "@/state/person/userRecord";

async function introduce(user: UserRecord) {
  const [wasBooted] = await Promise.all([isCustomerChatBooted(), bootCustomerChatAs(user)]);
  if (wasBooted) trackCustomerChat("boot", { userId: user.id ?? "" });
}

/** Keeps the customer-chat messenger informed of who would be asking. */
export function useChannelIoBoot() {
  const { id, nickname, phoneNumber } = useReactiveVar(userVar) ?? {};

  useEffect(() => {
    introduce({ id, nickname, phoneNumber }).catch(() => undefined);
  }, [id, nickname, phoneNumber]);
}
