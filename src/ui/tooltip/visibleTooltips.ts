import { atom } from "jotai";

interface VisibleTooltip {
  id: string;
  /** Any touch on the screen closes it. */
  autoClose: boolean;
}

export const visibleTooltipsAtom = atom<readonly VisibleTooltip[]>([]);

/** Run on every touch: the list stays the same one while there is nothing to close. */
export const closeTouchedTooltipsAtom = atom(null, (get, set) => {
  const tooltips = get(visibleTooltipsAtom);
  if (tooltips.some(({ autoClose }) => autoClose)) {
    set(
      visibleTooltipsAtom,
      tooltips.filter(({ autoClose }) => !autoClose),
    );
  }
});
