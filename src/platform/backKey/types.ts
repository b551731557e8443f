/** Returns true if it has handled the press. */
export type BackKeyHandler = () => boolean;

export interface BackKeyPolicy {
  before: BackKeyHandler;
  after: BackKeyHandler;
}

type Unsubscribe = () => void;

/**
 * Android's back key. In the browser, the back button and Escape do the same. On iOS, the handlers are never called.
 */
export interface BackKey {
  /** The newest handler is called first. The first that returns true is the last one called. */
  onBackKey(handler: BackKeyHandler): Unsubscribe;
  /** Sets what happens before and after those handlers. If nothing handles the press, the app closes. */
  setBackKeyPolicy(policy: BackKeyPolicy): Unsubscribe;
  leaveApp(): void;
}
