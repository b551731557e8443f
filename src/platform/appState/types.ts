/** "inactive": on iOS while a call, the app switcher or a system dialog covers the app. */
export type AppPhase = "active" | "inactive" | "background";

type Unsubscribe = () => void;

export interface AppStates {
  getAppState(): AppPhase;
  onAppState(handler: (state: AppPhase) => void): Unsubscribe;
  /** The app's window gains or loses the focus, also below a system panel that leaves it active. Silent on iOS. */
  onAppFocus(handler: (hasFocus: boolean) => void): Unsubscribe;
}
