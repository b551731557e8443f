import { createFocusRestorer } from "./focusRestorer";
import type { ScreenReader } from "./types";

/** react-native-web's component instances are HTML elements. */
const asElement = (instance: unknown) => (instance instanceof HTMLElement ? instance : undefined);

const openLayer = createFocusRestorer<HTMLElement>();

/** Returns undefined if nothing has the focus: `activeElement` is then the body. */
const findFocused = () => (document.activeElement === document.body ? undefined : asElement(document.activeElement));

const screenReader: ScreenReader = {
  useIsScreenReaderOn: () => false,
  setLastPressed() {},
  moveFocusIntoLayer(instance) {
    const layer = asElement(instance);
    const closeLayer = openLayer(findFocused());
    // A field in the layer may already have the focus.
    if (!layer?.contains(document.activeElement)) layer?.focus({ preventScroll: true });

    return () => closeLayer((opener) => findFocused() || opener.focus({ preventScroll: true }));
  },
  focusTitle() {},
  announce() {},
};

export const { useIsScreenReaderOn, setLastPressed, moveFocusIntoLayer, focusTitle, announce } = screenReader;
