import type { ReactNode } from "react";

interface Props {
  children: ReactNode;
}

/**
 * No-op: in a browser, each overlay or carousel with gestures has its own root view, so that Home opens without loading
 * the gesture libraries.
 */
export function GestureRoot({ children }: Props) {
  return children;
}
