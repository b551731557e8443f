import type { ComponentType } from "react";

export interface Updates {
  /**
   * Looks for a newer script at start and on every return to the foreground; it runs from the next start on. The key
   * tells the update server which line of releases is meant.
   */
  withUpdates<Props extends object>(Root: ComponentType<Props>, deploymentKey: string): ComponentType<Props>;
  /** Runs the app again from its entry; what is stored stays. */
  reloadScripts(): Promise<void>;
}
