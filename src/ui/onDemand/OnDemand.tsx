import type { ComponentType, ReactNode } from "react";
import type { RetryStrategy } from "@/ui/onDemand/retryStrategies";
import { useLazyValue } from "@/ui/onDemand/useLazyValue";

export interface OnDemandProps<Props extends object> {
  load: () => Promise<ComponentType<Props>>;
  contentProps: Props;
  /** Shown until the component is loaded. */
  placeholder?: ReactNode;
  retryStrategy?: RetryStrategy;
}

/** Loads a component when it is first rendered, so that the app starts faster. */
export function OnDemand<Props extends object>({
  load,
  contentProps,
  placeholder = null,
  retryStrategy,
}: OnDemandProps<Props>) {
  const Content = useLazyValue(load, retryStrategy);
  return Content ? <Content {...contentProps} /> : placeholder;
}
