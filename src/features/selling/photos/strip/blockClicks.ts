/** No-op: on phones, a gesture cancels the touch of the views below it. */
export function blockClicks(_view: unknown, _isHeld: () => boolean): undefined | (() => void) {
  return undefined;
}
