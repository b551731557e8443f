import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useState } from "react";
import type { PushMessage } from "@/platform/push/types";
import {
  chatNotifications,
  notificationForeground,
  removeChatNotification,
  removeNotificationForeground,
} from "@/state/messages/chat";
import { identityKey } from "@/ui/popup/layer/identityKey";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";

const loadChatBanner = () => import("@/features/notifications/banners/ChatBanner").then((module) => module.ChatBanner);
const loadInfoBanner = () => import("@/features/notifications/banners/InfoBanner").then((module) => module.InfoBanner);

/** The news of one's own payment comes before its page has said so. */
const AFTER_PAYMENT_MS = 2000;

/** The newest chat message that came while the app was in use. */
export function NotificationChat() {
  const entry = useReactiveVar(chatNotifications).notifications.at(-1);
  if (!entry) return null;

  const onGone = () => removeChatNotification(entry.id);
  return <LayerOnDemand key={identityKey(entry)} load={loadChatBanner} abandon={onGone} given={{ entry, onGone }} />;
}

/** The newest of all other pushes. */
export function NotificationInfo() {
  const newest = useReactiveVar(notificationForeground).notifications.at(-1);
  const [push, setPush] = useState<PushMessage>();

  useEffect(() => {
    if (!newest) return;
    // A newer push does not take the turn of one that waits.
    if (newest.data.action?.includes("BuyerPurchasePaid")) setTimeout(() => setPush(newest), AFTER_PAYMENT_MS);
    else setPush(newest);
  }, [newest]);

  if (!push) return null;

  function onGone() {
    setPush(undefined);
    removeNotificationForeground();
  }
  return <LayerOnDemand key={identityKey(push)} load={loadInfoBanner} abandon={onGone} given={{ push, onGone }} />;
}
