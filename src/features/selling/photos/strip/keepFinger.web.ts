/** A browser takes a moving finger or mouse for scrolling, and ends the drag, unless it is told not to. */
export function keepFinger(view: unknown, isDragging: () => boolean): undefined | (() => void) {
  if (!(view instanceof HTMLElement)) return undefined;
  const keep = (move: Event) => {
    if (isDragging()) move.preventDefault();
  };
  const listening = new AbortController();
  for (const move of ["touchmove", "pointermove"]) {
    view.addEventListener(move, keep, { passive: false, signal: listening.signal });
  }
  return () => listening.abort();
}
