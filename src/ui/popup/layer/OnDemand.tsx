import type { ComponentType } from "react";
import { useLoaded } from "@/ui/popup/layer/useLoaded";

interface OnDemandProps<Given extends object> {
  load: () => Promise<ComponentType<Given>>;
  /** Takes back the request for the component should its code not arrive. */
  abandon: () => void;
  given: Given;
}

/** Draws a component whose code is loaded only now, so that start-up does not pay for it. */
export function OnDemand<Given extends object>({ load, abandon, given }: OnDemandProps<Given>) {
  const Content = useLoaded(load, abandon);
  return Content ? <Content {...given} /> : null;
}
