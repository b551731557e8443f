import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { useLogEvent } from "@/analytics/useLogEvent";
import { useConnection } from "@/platform/network";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { followedPaymentsVar, openPaymentsVar, unattendedPayments } from "@/state/buying/openPayments";
import { userVar } from "@/state/person/session";

const RETRY_MS = 30_000;

/** Settles the user's payments that no screen follows, such as after a restart, until the shop has decided on each. */
export function useSettlePayments() {
  useReactiveVar(openPaymentsVar);
  useReactiveVar(followedPaymentsVar);
  useReactiveVar(userVar);
  const isDue = unattendedPayments().length > 0;
  const isOffline = useConnection() === "disconnected";
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();

  useEffect(() => {
    if (!isDue || isOffline) return;
    async function settle() {
      const { settleUnattended } = await import("@/features/payment/settling/settleUnattended");
      await settleUnattended(navigate, logEvent);
    }
    const tryToSettle = () => void settle().catch(() => undefined);
    tryToSettle();
    const timer = setInterval(tryToSettle, RETRY_MS);
    return () => clearInterval(timer);
  }, [isDue, isOffline, navigate, logEvent]);
}
