import { useEffect } from "react";
import { onKeyboard } from "@/platform/keyboard";
import { handleKeyboardClose, keyboardOpen } from "@/ui/keyboard/keyboard";

/** Updates the app-wide keyboard state. It uses both "will" and "did" events, because some systems only send "did". */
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
