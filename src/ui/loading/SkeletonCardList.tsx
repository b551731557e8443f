import { ScrollView, StyleSheet, View } from "react-native";
import { SkeletonCard } from "@/ui/loading/SkeletonCard";

const cells = [0, 1, 2, 3, 4, 5];

export function SkeletonCardList() {
  return (
    <ScrollView contentContainerStyle={styles.grid}>
      {cells.map((cell) => (
        <View key={cell} style={[styles.cell, cell % 2 ? styles.right : styles.left]}>
          <SkeletonCard />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", padding: 10 },
  cell: { width: "50%", marginBottom: 40 },
  left: { paddingRight: 5 },
  right: { paddingLeft: 5 },
});
