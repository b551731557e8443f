import type { ReactNode } from "react";
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { setLastPressed } from "@/platform/screenReader";
import { type Reach, sidesOf } from "@/ui/press/reach";
import { useIsSecondTap } from "@/ui/press/useIsSecondTap";
import { usePress } from "@/ui/press/usePress";
import { usePulse } from "@/ui/press/usePulse";

interface PressAreaProps extends Omit<PressableProps, "style" | "children" | "hitSlop" | "onPress"> {
  /** If it returns a promise, the content pulses until the promise settles, and further presses are ignored for a second. */
  onPress?: ((event: GestureResponderEvent) => unknown) | null;
  /** The accessibility label. The default is the text inside. */
  label?: string;
  /** Enlarges the touch area, like `hitSlop`. It also works in browsers. */
  reach?: Reach;
  /**
   * Set it if users tap several such buttons quickly at the same place, for example to go back two pages. Otherwise, a
   * tap right after one on another button is ignored.
   */
  kind?: "back" | "delete";
  /** Whether the content fades while pressed. */
  dims?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const PRESSED_OPACITY = 0.2;

/**
 * The base of everything that can be pressed. With `aria-busy`, the content does not pulse, because the caller shows
 * its own spinner.
 */
export function PressArea(allProps: PressAreaProps) {
  const { label, reach = 0, kind, dims = false, style, children, onPress, ...props } = allProps;
  const [press, isBusy] = usePress(onPress);
  const isSecondTap = useIsSecondTap(kind);
  const opacity = usePulse(isBusy && !props["aria-busy"]);
  const sides = sidesOf(reach);

  function handlePress(event: GestureResponderEvent) {
    if (isSecondTap(event)) return;
    setLastPressed(event.currentTarget);
    press(event);
  }

  return (
    <Pressable
      role="button"
      aria-label={label}
      {...props}
      aria-busy={isBusy || props["aria-busy"]}
      onPress={onPress ? handlePress : undefined}
      hitSlop={sides}
      style={({ pressed }) => [style, opacity < 1 && { opacity }, dims && pressed && { opacity: PRESSED_OPACITY }]}
    >
      {Platform.OS === "web" && reach !== 0 ? <WebTouchArea sides={sides} /> : null}
      {children}
    </Pressable>
  );
}

/**
 * Enlarges the touch area in browsers, which do not support `hitSlop`. A press on this child counts as a press on the
 * button.
 */
function WebTouchArea({ sides }: { sides: Required<Exclude<Reach, number>> }) {
  const { top, right, bottom, left } = sides;
  return <View style={{ position: "absolute", top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
