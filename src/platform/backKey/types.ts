/** Answers whether it used the press up. */
export type BackKeyHandler = () => boolean;

type Unsubscribe = () => void;

/**
 * Android's back key. In the browser its back button and Escape act as the key, so that the app's policy can be tried
 * there. iOS has none, and the handlers stay silent.
 */
export interface BackKey {
  /** The newest handler is asked first; the first that uses the press up ends the search. */
  onBackKey(handler: BackKeyHandler): Unsubscribe;
  /** The navigator's own way back, asked when no handler wants the press. Without a way back the user leaves the app. */
  setBackKeyFallback(handler: BackKeyHandler): Unsubscribe;
  leaveApp(): void;
}
