/** Phones take a touch away from what lies under it as soon as it swipes. */
export function swallowClicks(_view: unknown, _isSwiped: () => boolean): undefined | (() => void) {
  return undefined;
}
