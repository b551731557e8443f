import { makeVar } from "@apollo/client/cache";
import { hasSessionEndedVar } from "@/session/signOut";
import { openLoginSheet } from "@/ui/overlay/modalStack/modalStack";

/** Options that override the defaults of a toast. */
export interface ToastParam {
  position?: "top" | "bottom";
  /** Distance from the edge of the window, including the safe area. */
  bottomOffset?: number;
  keyboardOffset?: number;
  autoHide?: boolean;
  visibilityTime?: number;
  onPress?: () => void;
}

export interface ToastState {
  text: string;
  /** The time of the call, so that the same text can be shown again. 0 if there is no toast. */
  timestamp: number;
  showParam?: ToastParam;
}

export const toastVar = makeVar<ToastState>({ text: "", timestamp: 0 });

export function handleOpenToastMessage(text = "", showParam?: ToastParam) {
  toastVar({ text, timestamp: Date.now(), ...(showParam && { showParam }) });
}

export const REQUEST_FAILED = "요청을 처리하지 못했습니다. 잠시 후 다시 시도해주세요.";

/**
 * Shows a general error toast for a failed request whose sheet or popup has closed. `showFailureToast` shows the
 * reason.
 */
export function showRequestFailedToast() {
  if (hasSessionEndedVar()) return openLoginSheet();
  handleOpenToastMessage(REQUEST_FAILED);
}

export function handleCloseToastMessage() {
  toastVar({ text: "", timestamp: 0 });
}
