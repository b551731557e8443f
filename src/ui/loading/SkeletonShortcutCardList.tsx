import { StyleSheet, View } from "react-native";
import { screenWidth } from "@/tokens/screenSize";
import { AnimatedColorView } from "@/ui/loading/AnimatedColorView";

const cells = [0, 1, 2, 3, 4];

export function SkeletonShortcutCardList({ marginTop = 0 }: { marginTop?: number }) {
  return (
    <View style={[styles.row, { marginTop }]}>
      {cells.map((cell) => (
        <View key={cell} style={styles.cell}>
          <AnimatedColorView style={styles.picture} />
          <AnimatedColorView style={styles.label} />
        </View>
      ))}
    </View>
  );
}

const diameter = (screenWidth - 96) / 5;

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", alignItems: "center", width: "100%" },
  cell: { width: diameter, alignItems: "center" },
  picture: { width: diameter, height: diameter, borderRadius: diameter / 2 },
  label: { width: 50, height: 14, marginTop: 6 },
});
