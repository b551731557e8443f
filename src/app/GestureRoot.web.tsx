import type { ReactNode } from "react";

interface Props {
  children: ReactNode;
}

/**
 * In a browser each overlay or carousel that follows gestures brings a root of its own, so that
 * opening Home does not wait for the libraries behind them.
 */
export function GestureRoot({ children }: Props) {
  return children;
}
