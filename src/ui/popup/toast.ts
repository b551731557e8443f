import { makeVar } from "@apollo/client/cache";
import { hasSessionEndedVar } from "@/session/signOut";
import { openLoginSheet } from "@/ui/popup/modalStack";

/** How one toast differs from the others. */
export interface ToastParam {
  position?: "top" | "bottom";
  /** From the window's edge; the device's own inset is not added to it. */
  bottomOffset?: number;
  keyboardOffset?: number;
  autoHide?: boolean;
  visibilityTime?: number;
  onPress?: () => void;
}

export interface ToastState {
  text: string;
  /** When it was asked for: the same text, asked for again, shows again. 0 when there is none. */
  timestamp: number;
  showParam?: ToastParam;
}

export const toastVar = makeVar<ToastState>({ text: "", timestamp: 0 });

export function handleOpenToastMessage(text = "", showParam?: ToastParam) {
  toastVar({ text, timestamp: Date.now(), ...(showParam && { showParam }) });
}

export const NOT_DONE = "요청을 처리하지 못했습니다. 잠시 후 다시 시도해주세요.";

/** For a request whose sheet or popup has closed, where silence would read as "done". `toastFailure` can say more. */
export function sayFailed() {
  if (hasSessionEndedVar()) return openLoginSheet();
  handleOpenToastMessage(NOT_DONE);
}

export function handleCloseToastMessage() {
  toastVar({ text: "", timestamp: 0 });
}
