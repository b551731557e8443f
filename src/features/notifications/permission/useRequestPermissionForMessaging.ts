import { useEffect } from "react";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { requestNotifications } from "@/features/notifications/permission/requestNotifications";
import { userVar } from "@/state/user/session";
import { useVarSelector } from "@/state/watchVar";

/** Requests the permission for notifications after each sign-in. */
export function useRequestPermissionForMessaging() {
  const userId = useVarSelector(userVar, (user) => user?.id);

  useEffect(() => {
    if (userId) requestNotifications().catch(sendErrorExceptApollo);
  }, [userId]);
}
