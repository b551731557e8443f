import { useReactiveVar } from "@apollo/client/react";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";

/** The height by which the keyboard covers a view that ends `bottomSpace` above the bottom of the screen. */
export function useKeyboardOverlap(bottomSpace: number): number {
  return Math.max(0, (useReactiveVar(keyboardHeightVar) ?? 0) - bottomSpace);
}
