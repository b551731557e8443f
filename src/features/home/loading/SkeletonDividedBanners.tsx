import { ScrollView, StyleSheet, View } from "react-native";
import { Pulse } from "@/features/home/loading/Pulse";

const SIDE = 220;

export function SkeletonDividedBanners() {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {[0, 1, 2, 3, 4].map((index) => (
        <View key={index}>
          <Pulse style={[styles.shape, styles.picture]} />
          <Pulse style={[styles.shape, styles.title]} />
          <Pulse style={[styles.shape, styles.subtitle]} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: 20, paddingRight: 10, gap: 10 },
  shape: { width: SIDE, backgroundColor: "rgb(242, 242, 242)" },
  picture: { height: SIDE },
  title: { height: 22, marginTop: 10 },
  subtitle: { height: 16, marginTop: 2 },
});
