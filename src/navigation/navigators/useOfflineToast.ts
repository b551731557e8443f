import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { openNetworkSettings } from "@/platform/links";
import { useConnection } from "@/platform/network";
import { appStateVar } from "@/state/person/session";
import { getContents } from "@/ui/popup/contents";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { hideToast } from "@/ui/toast/toastLayer";

const PAUSE_MS = 300;
const SETTLED_MS = 2000;

function showOfflineToast() {
  handleOpenToastMessage("와이파이, 모바일 데이터 혹은 비행기 모드 설정을 확인해 주시기 바랍니다.", {
    position: "bottom",
    bottomOffset: 96,
    keyboardOffset: 100,
    autoHide: false,
    onPress: () => openNetworkSettings(),
  });
}

/** Without a connection a browser could not fetch what says so any more, so it does once Home has settled. */
function fetchNotices() {
  const notices = [import("@/ui/toast/ToastMessage"), import("@/ui/popup/confirm/PopupConfirm"), getContents()];
  Promise.all(notices).catch(() => undefined);
}

/** Says that there is no connection for as long as there is none. A short break is not worth a word. */
export function useOfflineToast() {
  const isConnected = useConnection() === "connected";
  const isInFront = useReactiveVar(appStateVar) === "active";

  useEffect(() => {
    const timer = setTimeout(fetchNotices, SETTLED_MS);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!isConnected) return;
    const timer = setTimeout(hideToast, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isConnected]);

  // Android drops its toasts in the background, also when a tap on this one leads to the settings.
  useEffect(() => {
    if (isConnected || !isInFront) return;
    const timer = setTimeout(showOfflineToast, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isConnected, isInFront]);
}
