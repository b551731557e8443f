/** A browser takes a moving finger for scrolling, and ends the drag, unless it is told not to. */
export function keepFinger(view: unknown, isDragging: () => boolean): undefined | (() => void) {
  if (!(view instanceof HTMLElement)) return undefined;
  const keep = (move: TouchEvent) => {
    if (isDragging()) move.preventDefault();
  };
  view.addEventListener("touchmove", keep, { passive: false });
  return () => view.removeEventListener("touchmove", keep);
}
