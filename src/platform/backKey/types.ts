/** Returns true if it has handled the press. */
export type BackKeyHandler = () => boolean;

type Unsubscribe = () => void;

/**
 * Android's back key. In the browser, the back button and Escape do the same. On iOS, the handlers are never called.
 */
export interface BackKey {
  /** The newest handler is called first. The first that returns true is the last one called. */
  onBackKey(handler: BackKeyHandler): Unsubscribe;
  /** Called when no other handler has handled the press. If it returns false too, the app closes. */
  setBackKeyFallback(handler: BackKeyHandler): Unsubscribe;
  leaveApp(): void;
}
