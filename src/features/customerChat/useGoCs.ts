import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { bootCustomerChatAs, showBootedCustomerChat } from "@/navigation/links/customerChat";
import { hideCustomerChatButton, trackCustomerChat } from "@/platform/customerChat";
import { watchScreen } from "@/routes/watchScreen";
import type { UserRecord } from "@/state/user/userRecord";

async function bootChannelTalkIO(user?: UserRecord | null): Promise<true> {
  await bootCustomerChatAs(user ?? {});
  hideCustomerChatButton();
  trackCustomerChat("boot", { userId: user?.id ?? "" });
  return true;
}

/** Opens the messenger, unless the user has gone on before it has started. Shows no error if it cannot start. */
export function openCustomerCenter(isStillInFront: () => boolean) {
  showBootedCustomerChat(bootChannelTalkIO, isStillInFront).catch(() => undefined);
}

/** Returns the press handler of the customer center's buttons. */
export function useGoCs() {
  const logEvent = useLogEvent();
  const navigation = useNavigation();
  return useCallback(() => {
    logEvent({ event_id: EnumBrazeEventIds.TapCustomerCenter });
    openCustomerCenter(watchScreen(navigation));
  }, [logEvent, navigation]);
}
