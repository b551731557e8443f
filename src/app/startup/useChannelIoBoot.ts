import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { bootCustomerChatAs } from "@/navigation/links/customerChat";
import { isCustomerChatBooted, trackCustomerChat } from "@/platform/customerChat";
import { userVar } from "@/state/person/session";

/** Keeps the customer-chat messenger informed of who would be asking. */
export function useChannelIoBoot() {
  const { id, nickname, phoneNumber } = useReactiveVar(userVar) ?? {};
  const former = useRef<Promise<void>>(undefined);

  useEffect(() => {
    // One at a time, or a slow introduction of the visitor would undo that of the person who signed in.
    const boot = async () => {
      if (former.current) await former.current;
      const wasBooted = await isCustomerChatBooted();
      await bootCustomerChatAs({ id, nickname, phoneNumber });
      if (wasBooted) trackCustomerChat("boot", { userId: id ?? "" });
    };
    former.current = boot().catch(() => undefined);
  }, [id, nickname, phoneNumber]);
}
