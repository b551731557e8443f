import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useState } from "react";
import type { PushMessage } from "@/platform/push/types";
import {
  chatNotifications,
  notificationForeground,
  removeChatNotification,
  removeNotificationForeground,
} from "@/state/messages/chat";
import { identityKey } from "@/ui/overlay/layer/identityKey";
import { NoticeOnDemand } from "@/ui/overlay/layer/LayerOnDemand";

const loadChatBanner = () => import("@/features/notifications/banners/ChatBanner").then((module) => module.ChatBanner);
const loadInfoBanner = () => import("@/features/notifications/banners/InfoBanner").then((module) => module.InfoBanner);

/** Delays the push about the user's own payment, which may arrive before the page has shown the result. */
const AFTER_PAYMENT_MS = 2000;

/** Shows the newest chat message that arrived while the app was in the foreground. */
export function NotificationChat() {
  const entry = useReactiveVar(chatNotifications).notifications.at(-1);
  if (!entry) return null;

  const onClosed = () => removeChatNotification(entry.id);
  return (
    <NoticeOnDemand
      key={identityKey(entry)}
      load={loadChatBanner}
      onError={onClosed}
      contentProps={{ entry, onClosed }}
    />
  );
}

/** Shows the newest of all other pushes. */
export function NotificationInfo() {
  const newest = useReactiveVar(notificationForeground).notifications.at(-1);
  const [push, setPush] = useState<PushMessage>();

  useEffect(() => {
    if (!newest) return;
    // No clean-up, because a newer push must not cancel the delayed one.
    if (newest.data.action?.includes("BuyerPurchasePaid")) setTimeout(() => setPush(newest), AFTER_PAYMENT_MS);
    else setPush(newest);
  }, [newest]);

  if (!push) return null;

  function onClosed() {
    setPush(undefined);
    removeNotificationForeground();
  }
  return (
    <NoticeOnDemand
      key={identityKey(push)}
      load={loadInfoBanner}
      onError={onClosed}
      contentProps={{ push, onClosed }}
    />
  );
}
