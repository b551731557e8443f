import { makeVar } from "@apollo/client/cache";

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

export function handleCloseToastMessage() {
  toastVar({ text: "", timestamp: 0 });
}
