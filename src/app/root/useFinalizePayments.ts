import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { useLogEvent } from "@/analytics/useLogEvent";
import { useConnection } from "@/platform/network";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { getBackgroundPayments, openPaymentsVar, shownPurchasesVar } from "@/state/buying/openPayments";
import { userVar } from "@/state/user/session";

const RETRY_MS = 30_000;

/** Finalizes payments that no screen handles, for example after a restart. Retries until the server has decided each. */
export function useFinalizePayments() {
  useReactiveVar(openPaymentsVar);
  useReactiveVar(shownPurchasesVar);
  useReactiveVar(userVar);
  const openIds = getBackgroundPayments()
    .map(({ id }) => id)
    .join();
  const isOffline = useConnection() === "disconnected";
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();

  useEffect(() => {
    if (!openIds || isOffline) return;
    async function finalizePayments() {
      const { finalizeBackgroundPayments } = await import("@/features/payment/openPayments/finalizeBackgroundPayments");
      await finalizeBackgroundPayments(navigate, logEvent);
    }
    const tryToFinalize = () => void finalizePayments().catch(() => undefined);
    tryToFinalize();
    const timer = setInterval(tryToFinalize, RETRY_MS);
    return () => clearInterval(timer);
  }, [openIds, isOffline, navigate, logEvent]);
}
