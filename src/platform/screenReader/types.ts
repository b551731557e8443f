import type { HostInstance } from "react-native";

/** Where a screen reader reads. In a browser that is also where the keyboard types. */
export interface ScreenReader {
  /** Whether a phone reads the screen aloud. A browser does not tell: there it is false. */
  useIsScreenRead(): boolean;
  /** Remembers what was pressed last, because a phone does not tell what has the focus. */
  notePress(pressed: HostInstance): void;
  /** Moves the focus into a layer that has just covered the page. Returns the function that gives it back. */
  enterLayer(layer: HostInstance): () => void;
  /** Reads a layer's title as soon as it is drawn, which may be later than the layer. */
  readTitle(title: HostInstance): void;
  /** Says what appears by itself, such as a toast. A browser does that for the role "alert". */
  announce(text: string): void;
}
