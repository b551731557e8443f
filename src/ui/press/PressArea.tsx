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
import { notePress } from "@/platform/screenReader";
import { type Reach, sidesOf } from "@/ui/press/reach";
import { usePress } from "@/ui/press/usePress";
import { usePulse } from "@/ui/press/usePulse";

interface PressAreaProps extends Omit<PressableProps, "style" | "children" | "hitSlop" | "onPress"> {
  /** While the promise that it returns is pending, further presses are dropped and the content pulses. */
  onPress?: ((event: GestureResponderEvent) => unknown) | null;
  /** What a screen reader says. Without it, it reads the texts inside. */
  label?: string;
  /** Extends the touch area beyond the drawing, for small icons. */
  reach?: Reach;
  /** Whether the content fades while pressed. */
  dims?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const PRESSED_OPACITY = 0.2;

/** Anything that can be pressed. An owner that passes `aria-busy` shows by itself that it is busy. */
export function PressArea({ label, reach = 0, dims = false, style, children, onPress, ...props }: PressAreaProps) {
  const [press, isBusy] = usePress(onPress);
  const isWaiting = isBusy && !props["aria-busy"];
  const opacity = usePulse(isWaiting);
  const sides = sidesOf(reach);

  function pressAndNote(event: GestureResponderEvent) {
    notePress(event.currentTarget);
    press(event);
  }

  return (
    <Pressable
      role="button"
      aria-label={label}
      {...props}
      aria-busy={isBusy || props["aria-busy"]}
      onPress={onPress ? pressAndNote : undefined}
      hitSlop={sides}
      style={({ pressed }) => [style, isWaiting && { opacity }, dims && pressed && { opacity: PRESSED_OPACITY }]}
    >
      {Platform.OS === "web" && reach !== 0 ? <BrowserReach sides={sides} /> : null}
      {children}
    </Pressable>
  );
}

/** Browsers know no touch area beyond an element, but a press on its child is a press on it. */
function BrowserReach({ sides }: { sides: Required<Exclude<Reach, number>> }) {
  const { top, right, bottom, left } = sides;
  return <View style={{ position: "absolute", top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
