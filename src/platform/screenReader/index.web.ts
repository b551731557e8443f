import type { ScreenReader } from "./types";

/** In a browser, the instances behind components are its own elements. */
const asElement = (instance: unknown) => (instance instanceof HTMLElement ? instance : undefined);

const screenReader: ScreenReader = {
  useIsScreenRead: () => false,
  notePress() {},
  enterLayer(instance) {
    const layer = asElement(instance);
    const opener = asElement(document.activeElement);
    // A field of the layer may have taken the focus already.
    if (!layer?.contains(document.activeElement)) layer?.focus({ preventScroll: true });

    return () => {
      // What lies beneath cannot take the focus until React has drawn it as uncovered.
      setTimeout(() => {
        const isFree = document.activeElement === null || document.activeElement === document.body;
        if (isFree) opener?.focus({ preventScroll: true });
      });
    };
  },
  readTitle() {},
};

export const { useIsScreenRead, notePress, enterLayer, readTitle } = screenReader;
