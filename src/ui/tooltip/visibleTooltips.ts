import { atom } from "jotai";

interface VisibleTooltip {
  id: string;
  /** Whether a touch anywhere on the screen closes it. */
  autoClose: boolean;
}

export const visibleTooltipsAtom = atom<readonly VisibleTooltip[]>([]);

/** Called for every touch. Updates the list only if there is a tooltip to close. */
export const closeTouchedTooltipsAtom = atom(null, (get, set) => {
  const tooltips = get(visibleTooltipsAtom);
  if (tooltips.some(({ autoClose }) => autoClose)) {
    set(
      visibleTooltipsAtom,
      tooltips.filter(({ autoClose }) => !autoClose),
    );
  }
});
