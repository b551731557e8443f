/** No-op: on phones, scrolling does not interrupt a drag. */
export function preventScroll(_view: unknown, _isDragging: () => boolean): undefined | (() => void) {
  return undefined;
}
