import { useReactiveVar } from "@apollo/client/react";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";

/** How far the keyboard reaches into something that leaves `freeFoot` free beneath it anyway, as for the home indicator. */
export function useKeyboardOverlap(freeFoot: number): number {
  return Math.max(0, (useReactiveVar(keyboardHeightVar) ?? 0) - freeFoot);
}
