/** Blocks the click that a browser fires when the mouse releases a dragged tile, because it would count as a press. */
export function blockClicks(view: unknown, isHeld: () => boolean): undefined | (() => void) {
  if (!(view instanceof HTMLElement)) return undefined;
  const block = (click: MouseEvent) => {
    if (isHeld()) click.stopPropagation();
  };
  view.addEventListener("click", block, true);
  return () => view.removeEventListener("click", block, true);
}
