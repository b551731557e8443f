import { ScrollView } from "react-native";
import type { Keyboard, KeyboardMoment } from "./types";

/** Less than this is the browser's own bar, which comes and goes with scrolling. */
const LOWEST_KEYBOARD = 120;

/** A screen keyboard covers the page: what the visible part lacks is its height. */
function coveredHeight(): number {
  const visible = window.visualViewport;
  if (!visible) return 0;
  const covered = window.innerHeight - visible.height * visible.scale;
  return covered > LOWEST_KEYBOARD ? covered : 0;
}

const tellsShown: Record<KeyboardMoment, boolean> = { willShow: true, didShow: true, willHide: false, didHide: false };

const keyboard: Keyboard = {
  KeyboardProvider: ({ children }) => children,
  KeyboardAwareScrollView: ScrollView,
  onKeyboard(moment, handler) {
    let height = coveredHeight();
    const compare = () => {
      const next = coveredHeight();
      if (next === height) return;
      height = next;
      if (tellsShown[moment] === next > 0) handler(next);
    };
    window.visualViewport?.addEventListener("resize", compare);
    return () => window.visualViewport?.removeEventListener("resize", compare);
  },
  hideKeyboard() {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  },
  // Browsers always pan a page to the field in use.
  setWindowPanning: () => undefined,
};

export const { KeyboardProvider, KeyboardAwareScrollView, onKeyboard, hideKeyboard, setWindowPanning } = keyboard;
