import type { ReactNode } from "react";

interface Props {
  children: ReactNode;
}

/** No-op: in a browser, gestures work without a root view, and Home opens without loading the gesture libraries. */
export function GestureRoot({ children }: Props) {
  return children;
}
