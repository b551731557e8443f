/** "inactive": on iOS while a call, the app switcher or a system dialog covers the app. */
export type AppPhase = "active" | "inactive" | "background";

type Unsubscribe = () => void;

export interface AppStates {
  getAppState(): AppPhase;
  onAppState(handler: (state: AppPhase) => void): Unsubscribe;
  /** Also called when a system panel covers the app while it stays active. Never called on iOS. */
  onAppFocus(handler: (hasFocus: boolean) => void): Unsubscribe;
}
