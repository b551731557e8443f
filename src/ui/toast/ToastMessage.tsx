import { useEffect } from "react";
import { ToastMessageExistWhenUnmount } from "@/ui/toast/ToastMessageExistWhenUnmount";
import { hideToast } from "@/ui/toast/toastLayer";

/** The app's toast host. Its toast disappears when it unmounts. */
export function ToastMessage() {
  useEffect(() => hideToast, []);
  return <ToastMessageExistWhenUnmount isBelowOthers />;
}
