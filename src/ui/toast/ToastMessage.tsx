import { useEffect } from "react";
import { ToastMessageExistWhenUnmount } from "@/ui/toast/ToastMessageExistWhenUnmount";
import { hideToast } from "@/ui/toast/toastLayer";

/** The app's toast host. What it shows goes with it. */
export function ToastMessage() {
  useEffect(() => hideToast, []);
  return <ToastMessageExistWhenUnmount isBelowOthers />;
}
