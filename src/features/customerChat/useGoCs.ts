import { useCallback } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { bootCustomerChatAs, showBootedCustomerChat } from "@/navigation/links/customerChat";
import { hideCustomerChatButton, trackCustomerChat } from "@/platform/customerChat";
import type { UserRecord } from "@/state/user/userRecord";

async function bootChannelTalkIO(user?: UserRecord | null): Promise<true> {
  await bootCustomerChatAs(user ?? {});
  hideCustomerChatButton();
  trackCustomerChat("boot", { userId: user?.id ?? "" });
  return true;
}

/** Opens the messenger. Shows no error if it cannot start. */
export function openCustomerCenter() {
  showBootedCustomerChat(bootChannelTalkIO).catch(() => undefined);
}

/** Returns the press handler of the customer center's buttons. */
export function useGoCs() {
  const logEvent = useLogEvent();
  return useCallback(() => {
    logEvent({ event_id: EnumBrazeEventIds.TapCustomerCenter });
    openCustomerCenter();
  }, [logEvent]);
}
