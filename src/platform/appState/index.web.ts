import type { AppStates } from "./types";

const states: AppStates = {
  getAppState: () => (document.visibilityState === "visible" ? "active" : "background"),
  onAppState(handler) {
    const report = () => handler(getAppState());
    document.addEventListener("visibilitychange", report);
    return () => document.removeEventListener("visibilitychange", report);
  },
  onAppFocus(handler) {
    const gained = () => handler(true);
    const lost = () => handler(false);
    window.addEventListener("focus", gained);
    window.addEventListener("blur", lost);
    return () => {
      window.removeEventListener("focus", gained);
      window.removeEventListener("blur", lost);
    };
  },
};

export const { getAppState, onAppState, onAppFocus } = states;
