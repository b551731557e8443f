import { useEffect } from "react";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import type { PushContext } from "@/features/notifications/push/handlers";
import { useNotiBadge } from "@/features/notifications/useNotiBadge";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { getLaunchingPush, onForegroundPush, onPushOpened, type PushMessage } from "@/platform/push";
import { sayNotLoaded } from "@/ui/popup/layer/LayerOnDemand";
import { useStableCallback } from "@/ui/timing/useStableCallback";

type Handler = "handleForegroundPush" | "handleOpenedPush" | "handleLaunchingPush";

/** Listens for pushes for the whole run. What deals with them is loaded with the first one. */
export function FCMCommon() {
  useForegroundPushNoti();
  useGetInitialNotification();
  useOpenBackgroundNotification();
  return null;
}

function useForegroundPushNoti() {
  const handle = usePushHandler("handleForegroundPush");
  useEffect(() => onForegroundPush(handle), [handle]);
}

function useGetInitialNotification() {
  const handle = usePushHandler("handleLaunchingPush", sayNotLoaded);
  useEffect(() => {
    getLaunchingPush().then(handle, sendErrorExceptApollo);
  }, [handle]);
}

function useOpenBackgroundNotification() {
  const handle = usePushHandler("handleOpenedPush", sayNotLoaded);
  useEffect(() => onPushOpened(handle), [handle]);
}

function usePushHandler(handler: Handler, onNotLoaded: (error: unknown) => void = sendErrorExceptApollo) {
  const { routeDeepLink } = useDeepLinkHandle();
  const { getNotiCount } = useNotiBadge();
  const context: PushContext = { routeDeepLink, getNotiCount };

  return useStableCallback((push?: PushMessage) => {
    if (!push) return;
    import("@/features/notifications/push/handlers")
      .then((handlers) => handlers[handler](push, context), onNotLoaded)
      .catch(sendErrorExceptApollo);
  });
}
