import { useEffect } from "react";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import type { PushContext } from "@/features/notifications/push/handlers";
import { emptyTray } from "@/features/notifications/tray";
import { useNotiBadge } from "@/features/notifications/useNotiBadge";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { getLaunchingPush, onForegroundPush, onPushOpened, type PushMessage } from "@/platform/push";
import { hasSessionEndedVar, onSignOut } from "@/session/signOut";
import { watchVar } from "@/state/watchVar";
import { showLoadErrorToast } from "@/ui/overlay/layer/LayerOnDemand";
import { useStableCallback } from "@/ui/timing/useStableCallback";

type Handler = "handleForegroundPush" | "handleOpenedPush" | "handleLaunchingPush";

/** Handles all pushes while the app runs. The code of the handlers is loaded with the first push. */
export function FCMCommon() {
  useForegroundPushNoti();
  useGetInitialNotification();
  useOpenBackgroundNotification();
  useEmptyTrayWithoutUser();
  return null;
}

function useForegroundPushNoti() {
  const handle = usePushHandler("handleForegroundPush");
  useEffect(() => onForegroundPush(handle), [handle]);
}

function useGetInitialNotification() {
  const handle = usePushHandler("handleLaunchingPush", showLoadErrorToast);
  useEffect(() => {
    getLaunchingPush().then(handle, sendErrorExceptApollo);
  }, [handle]);
}

function useOpenBackgroundNotification() {
  const handle = usePushHandler("handleOpenedPush", showLoadErrorToast);
  useEffect(() => onPushOpened(handle), [handle]);
}

function usePushHandler(handler: Handler, onLoadError: (error: unknown) => void = sendErrorExceptApollo) {
  const { routeDeepLink } = useDeepLinkHandle();
  const { getNotiCount } = useNotiBadge();
  const context: PushContext = { routeDeepLink, getNotiCount };

  return useStableCallback((push?: PushMessage) => {
    if (!push) return;
    import("@/features/notifications/push/handlers")
      .then((handlers) => handlers[handler](push, context), onLoadError)
      .catch(sendErrorExceptApollo);
  });
}

/** Empties the system's tray when the user signs out, and when the server ends the session. */
function useEmptyTrayWithoutUser() {
  useEffect(() => onSignOut(emptyTray), []);
  useEffect(() => watchVar(hasSessionEndedVar, () => hasSessionEndedVar() && void emptyTray()), []);
}
