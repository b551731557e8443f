import { useCallback } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { bootCustomerChatAs, showBootedCustomerChat } from "@/navigation/links/customerChat";
import { hideCustomerChatButton, trackCustomerChat } from "@/platform/customerChat";
import type { UserRecord } from "@/state/person/userRecord";

/** The boot right before the messenger opens. */
async function bootChannelTalkIO(user?: UserRecord | null): Promise<true> {
  await bootCustomerChatAs(user ?? {});
  hideCustomerChatButton();
  trackCustomerChat("boot", { userId: user?.id ?? "" });
  return true;
}

/** Opens the messenger. One that cannot start stays closed, without a word. */
export function openCustomerCentre() {
  showBootedCustomerChat(bootChannelTalkIO).catch(() => undefined);
}

/** What a press on a customer-centre control does. */
export function useGoCs() {
  const logEvent = useLogEvent();
  return useCallback(() => {
    logEvent({ event_id: EnumBrazeEventIds.TapCustomerCenter });
    openCustomerCentre();
  }, [logEvent]);
}
