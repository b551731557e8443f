import { useEffect } from "react";
import { onKeyboard } from "@/platform/keyboard";
import { handleKeyboardClose, keyboardOpen } from "@/ui/keyboard/keyboard";

/** Keeps the keyboard's state for the whole app. Some systems tell only of the second event of a pair. */
export function useKeyboardController() {
  useEffect(() => {
    const subscriptions = [
      onKeyboard("willShow", keyboardOpen),
      onKeyboard("didShow", keyboardOpen),
      onKeyboard("willHide", handleKeyboardClose),
      onKeyboard("didHide", handleKeyboardClose),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, []);
}
