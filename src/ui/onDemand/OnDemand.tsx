import type { ComponentType, ReactNode } from "react";
import type { Recovery } from "@/ui/onDemand/recoveries";
import { useLoaded } from "@/ui/onDemand/useLoaded";

export interface OnDemandProps<Given extends object> {
  load: () => Promise<ComponentType<Given>>;
  given: Given;
  /** Keeps the place until the code is there. */
  placeholder?: ReactNode;
  recover?: Recovery;
}

/** Draws a component whose code is loaded only now, so that start-up does not pay for it. */
export function OnDemand<Given extends object>({ load, given, placeholder = null, recover }: OnDemandProps<Given>) {
  const Content = useLoaded(load, recover);
  return Content ? <Content {...given} /> : placeholder;
}
