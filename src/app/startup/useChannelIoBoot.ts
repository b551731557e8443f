import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { appConfig } from "@/app/config";
import { bootCustomerChat, isCustomerChatBooted, trackCustomerChat } from "@/platform/customerChat";
import { userVar } from "@/state/session";

/** Keeps the customer-chat messenger informed of who would be asking. */
export function useChannelIoBoot() {
  const { id, nickname, phoneNumber } = useReactiveVar(userVar) ?? {};

  useEffect(() => {
    const boot = async () => {
      const wasBooted = await isCustomerChatBooted();
      await bootCustomerChat({
        pluginKey: appConfig.CHANNEL_IO_PLUGIN_KEY,
        memberId: id ?? "",
        profile: { name: nickname ?? "", mobileNumber: phoneNumber ?? "" },
      });
      if (wasBooted) trackCustomerChat("boot", { userId: id ?? "" });
    };
    boot().catch(() => undefined);
  }, [id, nickname, phoneNumber]);
}
