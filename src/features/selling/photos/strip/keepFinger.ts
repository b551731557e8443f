/** On phones a drag that has begun keeps the finger by itself. */
export function keepFinger(_view: unknown, _isDragging: () => boolean): undefined | (() => void) {
  return undefined;
}
