import { makeVar } from "@apollo/client";
import { handleCloseToastMessage, type ToastParam } from "@/ui/popup/toast";

export interface VisibleToast extends Required<Omit<ToastParam, "onPress">> {
  text: string;
  onPress?: () => void;
}

export const visibleToastVar = makeVar<VisibleToast | null>(null);

let timer: ReturnType<typeof setTimeout> | undefined;

/** Shows a toast in the place of the one before. */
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

/** The hosts that are mounted. The latest lies above the others and draws. */
export const toastHostsVar = makeVar<readonly string[]>([]);
