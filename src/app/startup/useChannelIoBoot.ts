import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { bootCustomerChatAs } from "@/navigation/links/customerChat";
import { isCustomerChatBooted, trackCustomerChat } from "@/platform/customerChat";
import { userVar } from "@/state/session";

/** Keeps the customer-chat messenger informed of who would be asking. */
export function useChannelIoBoot() {
  const { id, nickname, phoneNumber } = useReactiveVar(userVar) ?? {};

  useEffect(() => {
    const boot = async () => {
      const wasBooted = await isCustomerChatBooted();
      await bootCustomerChatAs({ id, nickname, phoneNumber });
      if (wasBooted) trackCustomerChat("boot", { userId: id ?? "" });
    };
    boot().catch(() => undefined);
  }, [id, nickname, phoneNumber]);
}
