import type { ComponentType, ReactNode, Ref } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

export type KeyboardMoment = "willShow" | "didShow" | "willHide" | "didHide";

export interface Keyboard {
  /** Must wrap all components that react to the keyboard. */
  KeyboardProvider: ComponentType<{ children: ReactNode }>;
  /** Keeps the focused field above the keyboard. Dragging hides the keyboard; controls react to the first tap. */
  KeyboardAwareScrollView: ComponentType<ScrollViewProps & { ref?: Ref<ScrollView> }>;
  /** `height` is the keyboard's height at the end of its animation. */
  onKeyboard(moment: KeyboardMoment, handler: (height: number) => void): () => void;
  hideKeyboard(): void;
  /** Android only. True: the keyboard pushes the window up. False: the app's default. */
  setWindowPanning(isPanning: boolean): void;
}
