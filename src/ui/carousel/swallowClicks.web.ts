/** A mouse that lets go after a swipe clicks on the page that it has moved: the click must not count as a press. */
export function swallowClicks(view: unknown, isSwiped: () => boolean): undefined | (() => void) {
  if (!(view instanceof HTMLElement)) return undefined;
  const swallow = (click: MouseEvent) => {
    if (isSwiped()) click.stopPropagation();
  };
  view.addEventListener("click", swallow, true);
  return () => view.removeEventListener("click", swallow, true);
}
