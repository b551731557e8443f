import { type ReactNode, useEffect, useState } from "react";
import { Animated, type StyleProp, type ViewStyle } from "react-native";

interface PulseProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const HALF_MS = 500;

/** Fades its content out and in repeatedly. */
export function Pulse({ style, children }: PulseProps) {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration: HALF_MS, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([fade(0.55), fade(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);

  return (
    <Animated.View aria-hidden style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}
