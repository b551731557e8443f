import { useSetAtom } from "jotai";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { closeTouchedTooltipsAtom } from "@/ui/tooltip/visibleTooltips";

interface Props {
  children: ReactNode;
}

/** Closes tooltips on any touch. Never captures the touch, so that other views still receive it. */
export function GestureHandlerConsumer({ children }: Props) {
  const closeTouchedTooltips = useSetAtom(closeTouchedTooltipsAtom);

  const observe = () => {
    closeTouchedTooltips();
    return false;
  };

  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={observe}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
