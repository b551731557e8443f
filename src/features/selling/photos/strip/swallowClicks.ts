/** Phones take a touch away from what lies under it as soon as a gesture begins. */
export function swallowClicks(_view: unknown, _isHeld: () => boolean): undefined | (() => void) {
  return undefined;
}
