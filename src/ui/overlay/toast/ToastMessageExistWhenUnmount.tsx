import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useId } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ToastCommon } from "@/ui/overlay/toast/ToastCommon";
import { toastVar } from "@/ui/overlay/toast/toast";
import { showToast, toastHostsVar, visibleToastVar } from "@/ui/overlay/toast/toastLayer";

const DISTANCE_FROM_BOTTOM = 96;
const DISTANCE_FROM_KEYBOARD = 70;
const SHOWN_MS = 3000;

/** A toast host inside a sheet, above its content. Its toast stays visible when the sheet closes. */
export function ToastMessageExistWhenUnmount({ isBelowOthers = false }: { isBelowOthers?: boolean }) {
  const { text, timestamp, showParam } = useReactiveVar(toastVar);
  const { bottom } = useSafeAreaInsets();
  const toast = useReactiveVar(visibleToastVar);
  const isLatest = useIsLatestHost(isBelowOthers);

  useEffect(() => {
    if (!text || !timestamp) return;
    showToast({
      text,
      position: "bottom",
      bottomOffset: DISTANCE_FROM_BOTTOM + bottom,
      keyboardOffset: DISTANCE_FROM_KEYBOARD,
      autoHide: true,
      visibilityTime: SHOWN_MS,
      ...showParam,
    });
  }, [text, timestamp, showParam, bottom]);

  return isLatest && toast ? <ToastCommon {...toast} /> : null;
}

/** Only the latest host shows toasts. The app's own host is added first, because it can mount after a sheet's host. */
function useIsLatestHost(isBelowOthers: boolean): boolean {
  const id = useId();
  useEffect(() => {
    toastHostsVar(isBelowOthers ? [id, ...toastHostsVar()] : [...toastHostsVar(), id]);
    return () => {
      toastHostsVar(toastHostsVar().filter((host) => host !== id));
    };
  }, [id, isBelowOthers]);
  return useReactiveVar(toastHostsVar).at(-1) === id;
}
