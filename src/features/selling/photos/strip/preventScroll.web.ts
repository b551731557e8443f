/** Prevents the browser from scrolling during a drag, because scrolling would end the drag. */
export function preventScroll(view: unknown, isDragging: () => boolean): undefined | (() => void) {
  if (!(view instanceof HTMLElement)) return undefined;
  const prevent = (move: Event) => {
    if (isDragging()) move.preventDefault();
  };
  const listening = new AbortController();
  for (const move of ["touchmove", "pointermove"]) {
    view.addEventListener(move, prevent, { passive: false, signal: listening.signal });
  }
  return () => listening.abort();
}
