import { useIsFocused } from "@react-navigation/native";
import { memo, type PropsWithChildren } from "react";

/** Draws nothing anew while another screen covers this one; what has changed meanwhile shows when it is back. */
export function StillWhenCovered({ children }: PropsWithChildren) {
  return <Still isCovered={!useIsFocused()}>{children}</Still>;
}

const Still = memo(
  function Still({ children }: PropsWithChildren<{ isCovered: boolean }>) {
    return children;
  },
  (_drawn, { isCovered }) => isCovered,
);
