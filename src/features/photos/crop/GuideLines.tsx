import { StyleSheet, View, type ViewStyle } from "react-native";

export interface GuideLinesProps {
  /** The number of horizontal lines. */
  gridVerticalNum?: number;
  /** The number of vertical lines. */
  gridHorizontalNum?: number;
  gridColor?: string;
}

/** Grid lines that divide the parent into equal parts, by default into thirds. */
export function GuideLines({ gridVerticalNum = 2, gridHorizontalNum = 2, gridColor = "#fff" }: GuideLinesProps) {
  const lines = (count: number, thickness: ViewStyle) =>
    [...Array(count).keys()].map((index) => <View key={index} style={[thickness, { backgroundColor: gridColor }]} />);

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
