import { useEffect } from "react";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { requestNotifications } from "@/features/notifications/permission/requestNotifications";
import { userVar } from "@/state/person/session";
import { useVarPart } from "@/state/watchVar";
/** Has the system ask each person who is signed in whether it may show this app's notifications. */
export function useRequestPermissionForMessaging() {
  const userId = useVarPart(userVar, (user) => user?.id);

  useEffect(() => {
    if (userId) requestNotifications().catch(sendErrorExceptApollo);
  }, [userId]);
}
