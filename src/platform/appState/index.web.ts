import type { AppStates } from "./types";

const states: AppStates = {
  getAppState: () => (document.visibilityState === "visible" ? "active" : "background"),
  onAppState(handler) {
    const notify = () => handler(getAppState());
    document.addEventListener("visibilitychange", notify);
    return () => document.removeEventListener("visibilitychange", notify);
  },
  onAppFocus(handler) {
    const handleFocus = () => handler(true);
    const handleBlur = () => handler(false);
    window.addEventListener("focus", handleFocus);
    window.addEventListener("blur", handleBlur);
    return () => {
      window.removeEventListener("focus", handleFocus);
      window.removeEventListener("blur", handleBlur);
    };
  },
};

export const { getAppState, onAppState, onAppFocus } = states;
