import type { ComponentType } from "react";

export interface Updates {
  /**
   * Fetches script updates at start and on every return to the foreground. They run from the next start.
   * `deploymentKey` selects the release channel on the update server.
   */
  withUpdates<Props extends object>(Root: ComponentType<Props>, deploymentKey: string): ComponentType<Props>;
  /** Restarts the app's script. Stored data is kept. */
  reloadScripts(): Promise<void>;
}
