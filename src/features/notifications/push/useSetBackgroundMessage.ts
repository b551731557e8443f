import { useEffect } from "react";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { useNotiBadge } from "@/features/notifications/useNotiBadge";
import { setBackgroundPushHandler } from "@/platform/push";
/** Counts the unread anew for each push in the background. Mounting it replaces the handler that the app's entry sets. */
export function useSetBackgroundMessage() {
  const { getNotiCount } = useNotiBadge();

  useEffect(() => {
    setBackgroundPushHandler(() => getNotiCount().catch(sendErrorExceptApollo));
  }, [getNotiCount]);
}
