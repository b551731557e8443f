import { StyleSheet, View, type ViewStyle } from "react-native";

export interface GuideLinesProps {
  /** How many lines lie one below the other. */
  gridVerticalNum?: number;
  /** How many stand side by side. */
  gridHorizontalNum?: number;
  gridColor?: string;
}

/** Divides its parent evenly, into thirds unless told otherwise. */
export function GuideLines({ gridVerticalNum = 2, gridHorizontalNum = 2, gridColor = "#fff" }: GuideLinesProps) {
  const lines = (count: number, thickness: ViewStyle) =>
    [...Array(count).keys()].map((place) => <View key={place} style={[thickness, { backgroundColor: gridColor }]} />);

  return (
    <>
      <View style={styles.layer}>{lines(gridVerticalNum, { height: 1 })}</View>
      <View style={[styles.layer, styles.across]}>{lines(gridHorizontalNum, { width: 1 })}</View>
    </>
  );
}

const styles = StyleSheet.create({
  layer: { position: "absolute", inset: 0, justifyContent: "space-evenly", pointerEvents: "none" },
  across: { flexDirection: "row" },
});
