import { AppState, type AppStateStatus, Platform } from "react-native";
import type { AppPhase, AppStates } from "./types";

const phase = (status: AppStateStatus): AppPhase =>
  status === "active" || status === "background" ? status : "inactive";

const states: AppStates = {
  getAppState: () => phase(AppState.currentState),
  onAppState(handler) {
    const subscription = AppState.addEventListener("change", (status) => handler(phase(status)));
    return () => subscription.remove();
  },
  onAppFocus(handler) {
    // iOS has no such event, and subscribing to it is an error in debug builds.
    if (Platform.OS !== "android") return () => undefined;
    const subscriptions = [
      AppState.addEventListener("focus", () => handler(true)),
      AppState.addEventListener("blur", () => handler(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};

export const { getAppState, onAppState, onAppFocus } = states;
