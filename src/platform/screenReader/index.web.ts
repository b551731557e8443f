import { createOpeners } from "./openers";
import type { ScreenReader } from "./types";

/** In a browser, the instances behind components are its own elements. */
const asElement = (instance: unknown) => (instance instanceof HTMLElement ? instance : undefined);

const enter = createOpeners<HTMLElement>();

/** The page itself counts as nothing. */
const findFocused = () => (document.activeElement === document.body ? undefined : asElement(document.activeElement));

const screenReader: ScreenReader = {
  useIsScreenRead: () => false,
  notePress() {},
  enterLayer(instance) {
    const layer = asElement(instance);
    const leave = enter(findFocused());
    // A field of the layer may have taken the focus already.
    if (!layer?.contains(document.activeElement)) layer?.focus({ preventScroll: true });

    return () => leave((opener) => findFocused() || opener.focus({ preventScroll: true }));
  },
  readTitle() {},
  announce() {},
};

export const { useIsScreenRead, notePress, enterLayer, readTitle, announce } = screenReader;
