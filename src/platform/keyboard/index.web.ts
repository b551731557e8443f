import { ScrollView } from "react-native";
import type { Keyboard, KeyboardMoment } from "./types";

/** A smaller covered area is the browser's own bar, which appears and disappears with scrolling. */
const MIN_KEYBOARD_HEIGHT = 120;

/** Browsers do not report the keyboard's height, so this returns the height of the covered part of the page. */
function getKeyboardHeight(): number {
  const visible = window.visualViewport;
  if (!visible) return 0;
  const coveredHeight = window.innerHeight - visible.height * visible.scale;
  return coveredHeight > MIN_KEYBOARD_HEIGHT ? coveredHeight : 0;
}

const isShowMoment: Record<KeyboardMoment, boolean> = {
  willShow: true,
  didShow: true,
  willHide: false,
  didHide: false,
};

const keyboard: Keyboard = {
  KeyboardProvider: ({ children }) => children,
  KeyboardAwareScrollView: ScrollView,
  onKeyboard(moment, handler) {
    let height = getKeyboardHeight();
    const handleResize = () => {
      const next = getKeyboardHeight();
      if (next === height) return;
      height = next;
      if (isShowMoment[moment] === next > 0) handler(next);
    };
    window.visualViewport?.addEventListener("resize", handleResize);
    return () => window.visualViewport?.removeEventListener("resize", handleResize);
  },
  hideKeyboard() {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  },
  // No-op: browsers always scroll to the focused field.
  setWindowPanning: () => undefined,
};

export const { KeyboardProvider, KeyboardAwareScrollView, onKeyboard, hideKeyboard, setWindowPanning } = keyboard;
