import { useEffect } from "react";
import { ToastMessageExistWhenUnmount } from "@/ui/overlay/toast/ToastMessageExistWhenUnmount";
import { hideToast } from "@/ui/overlay/toast/toastLayer";

/** The app's toast host. Its toast disappears when it unmounts. */
export function ToastMessage() {
  useEffect(() => hideToast, []);
  return <ToastMessageExistWhenUnmount isBelowOthers />;
}
