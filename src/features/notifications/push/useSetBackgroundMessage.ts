import { useEffect } from "react";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { useNotiBadge } from "@/features/notifications/useNotiBadge";
import { setBackgroundPushHandler } from "@/platform/push";

/** Updates the unread counts for each push in the background. Replaces the handler that the app's entry file has set. */
export function useSetBackgroundMessage() {
  const { getNotiCount } = useNotiBadge();

  useEffect(() => {
    setBackgroundPushHandler(() => getNotiCount().catch(sendErrorExceptApollo));
  }, [getNotiCount]);
}
