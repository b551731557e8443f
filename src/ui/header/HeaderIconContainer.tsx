import type { ComponentProps } from "react";
import { EnumDirection } from "@/ui/layout/direction";
import { PressArea } from "@/ui/press/PressArea";

interface HeaderIconContainerProps extends ComponentProps<typeof PressArea> {
  direction: EnumDirection.Left | EnumDirection.Right;
}

/** Positions an icon at the left or right end of a navigator's header. */
export function HeaderIconContainer({ direction, style, ...props }: HeaderIconContainerProps) {
  const side =
    direction === EnumDirection.Left
      ? ({ alignItems: "flex-start", paddingLeft: 8 } as const)
      : ({ alignItems: "flex-end", paddingRight: 8 } as const);
  return <PressArea reach={10} {...props} style={[{ justifyContent: "center" }, side, style]} />;
}
