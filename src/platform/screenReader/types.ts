import type { HostInstance } from "react-native";

/** Moves the focus of the screen reader. In a browser that is the keyboard focus. */
export interface ScreenReader {
  /** Always false in a browser, because browsers do not provide this. */
  useIsScreenReaderOn(): boolean;
  /** Remembers the last pressed view, because phones do not report which view has the focus. */
  setLastPressed(pressed: HostInstance): void;
  /** Call it when a layer has covered the page. Returns a function that moves the focus back. */
  moveFocusIntoLayer(layer: HostInstance): () => void;
  /** Call it when a layer's title has rendered, which may be later than the layer itself. */
  focusTitle(title: HostInstance): void;
  /** Reads out text that appears by itself, such as a toast. No-op in browsers, which do it for the role "alert". */
  announce(text: string): void;
}
