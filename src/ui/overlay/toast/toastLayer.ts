import { makeVar } from "@apollo/client";
import { handleCloseToastMessage, type ToastParam } from "@/ui/overlay/toast/toast";

export interface VisibleToast extends Required<Omit<ToastParam, "onPress">> {
  text: string;
  onPress?: () => void;
}

export const visibleToastVar = makeVar<VisibleToast | null>(null);

let timer: ReturnType<typeof setTimeout> | undefined;

/** Shows a toast. Replaces the previous one. */
export function showToast(toast: VisibleToast) {
  clearTimeout(timer);
  visibleToastVar(toast);
  if (toast.autoHide) timer = setTimeout(hideToast, toast.visibilityTime);
}

export function hideToast() {
  clearTimeout(timer);
  visibleToastVar(null);
  handleCloseToastMessage();
}

/** The mounted toast hosts. Only the last one shows the toast. */
export const toastHostsVar = makeVar<readonly string[]>([]);
