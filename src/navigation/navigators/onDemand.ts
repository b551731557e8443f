import type { ComponentType } from "react";

export interface ScreenOnDemand {
  load: () => Promise<ComponentType>;
}

/** A screen whose code is loaded when it is first opened. */
export const onDemand = (load: ScreenOnDemand["load"]): ScreenOnDemand => ({ load });
