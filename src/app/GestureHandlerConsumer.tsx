import { useSetAtom } from "jotai";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { closeTouchedTooltipsAtom } from "@/ui/tooltip/visibleTooltips";

interface Props {
  children: ReactNode;
}

/** Sees every touch before anything else does and takes none: a touch anywhere closes the passing tooltips. */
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
