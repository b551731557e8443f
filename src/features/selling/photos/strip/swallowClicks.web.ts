/** A mouse that lets go of a lifted tile clicks on it, even if it never moved: the click must not count as a press. */
export function swallowClicks(view: unknown, isHeld: () => boolean): undefined | (() => void) {
  if (!(view instanceof HTMLElement)) return undefined;
  const swallow = (click: MouseEvent) => {
    if (isHeld()) click.stopPropagation();
  };
  view.addEventListener("click", swallow, true);
  return () => view.removeEventListener("click", swallow, true);
}
