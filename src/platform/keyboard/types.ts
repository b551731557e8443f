import type { ComponentType, ReactNode, Ref } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

export type KeyboardMoment = "willShow" | "didShow" | "willHide" | "didHide";

export interface Keyboard {
  /** Lies around everything that follows the keyboard. */
  KeyboardProvider: ComponentType<{ children: ReactNode }>;
  /** A page that keeps the field in use above the keyboard. A drag puts the keyboard away; a tap on a control counts. */
  KeyboardAwareScrollView: ComponentType<ScrollViewProps & { ref?: Ref<ScrollView> }>;
  /** The height is the one that the keyboard has, or will have, once it rests. */
  onKeyboard(moment: KeyboardMoment, handler: (height: number) => void): () => void;
  hideKeyboard(): void;
  /** On Android: whether the keyboard pushes the window up or the window keeps its usual way. */
  setWindowPanning(isPanning: boolean): void;
}
