import { type DimensionValue, StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";

interface DividerProps {
  height: number;
  width: DimensionValue;
  backgroundColor?: string;
}

/** A horizontal bar between sections of a page. */
export function Divider({ height, width, backgroundColor = colors.gray.gray200 }: DividerProps) {
  return (
    <View style={styles.center}>
      <View style={{ height, width, backgroundColor }} />
    </View>
  );
}

const styles = StyleSheet.create({ center: { alignItems: "center", zIndex: -10 } });
