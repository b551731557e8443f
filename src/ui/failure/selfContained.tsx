import { type ComponentType, memo } from "react";
import { Contained } from "@/ui/failure/Contained";

/** A memoised row or card that takes down only itself when it throws. It is tried again when its properties change. */
export function selfContained<Props extends object>(Row: ComponentType<Props>) {
  return memo(function SelfContained(props: Props) {
    return (
      <Contained subject={props}>
        <Row {...props} />
      </Contained>
    );
  });
}
