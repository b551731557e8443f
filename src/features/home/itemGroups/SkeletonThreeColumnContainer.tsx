import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Pulse } from "@/features/home/loading/Pulse";
import { colors } from "@/tokens/colors";

function SkeletonThreeColumnCard({ width }: { width: number }) {
  return (
    <Pulse style={styles.card}>
      <View style={[styles.shape, { width, height: width }]} />
      {[0, 1, 2].map((line) => (
        <View key={line} style={[styles.shape, { width, height: 16 }]} />
      ))}
    </Pulse>
  );
}

export function SkeletonThreeColumnContainer({ numberOfRows = 3 }: { numberOfRows?: number }) {
  const cardWidth = (useWindowDimensions().width - 40 - 16) / 3;
  return Array.from({ length: numberOfRows }, (_, row) => row).map((row) => (
    <View key={row} style={styles.row}>
      {[0, 1, 2].map((column) => (
        <SkeletonThreeColumnCard key={column} width={cardWidth} />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: 8, marginBottom: 24 },
  card: { gap: 4 },
  shape: { backgroundColor: colors.gray.gray200 },
});
