import { useEffect } from "react";
import { Platform } from "react-native";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { useNotiBadge } from "@/features/notifications/useNotiBadge";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { getLaunchingPush, onPushOpened, type PushMessage } from "@/platform/push";
import { EnumNotificationChatType } from "@/state/messages/chat";

/** Leads from a tapped push to where it points, whether the app lay in the background or was started by the tap. */
export function FCMCommon() {
  const { routeDeepLink } = useDeepLinkHandle();
  const { getNotiCount } = useNotiBadge();

  useEffect(() => {
    const open = async (message: PushMessage) => {
      const { type, deeplink } = message.data;
      if (type === EnumNotificationChatType.Chat) return routeDeepLink("", message);
      if (!deeplink) return;
      void getNotiCount();
      await routeDeepLink(deeplink);
    };
    // On iOS a tapped push starts the app and no more.
    const launch = async () => {
      const message = Platform.OS === "ios" ? undefined : await getLaunchingPush();
      if (message) await open(message);
    };

    launch().catch(sendErrorExceptApollo);
    return onPushOpened((message) => void open(message));
  }, [routeDeepLink, getNotiCount]);

  return null;
}
