import { StyleSheet, useWindowDimensions, View } from "react-native";
import { AnimatedColorView } from "@/ui/loading/AnimatedColorView";

const cards = [0, 1, 2, 3, 4, 5, 6, 7];

/** The skeleton of a row of lineups. */
export function LineupCardListLoading() {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.row, { width }]}>
      {cards.map((card) => (
        <View key={card} style={styles.card}>
          <AnimatedColorView style={styles.picture} />
          <AnimatedColorView style={styles.name} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 92, flexDirection: "row", gap: 11, overflow: "hidden" },
  card: { width: 50, alignItems: "center", paddingTop: 16 },
  picture: { width: 32, height: 32, borderRadius: 16 },
  name: { width: 50, height: 14, marginTop: 8 },
});
