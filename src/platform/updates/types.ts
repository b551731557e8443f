import type { ComponentType } from "react";

export interface Updates {
  /** Looks for a newer script at start and on every return to the foreground; it runs from the next start on. */
  withUpdates<Props extends object>(Root: ComponentType<Props>): ComponentType<Props>;
  /** Runs the app again from its entry; what is stored stays. */
  reloadScripts(): Promise<void>;
}
