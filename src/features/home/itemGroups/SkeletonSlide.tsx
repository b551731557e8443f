import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Pulse } from "@/features/home/loading/Pulse";
import { colors } from "@/tokens/colors";

const places = [0, 1, 2, 3, 4, 5, 6, 7, 8];

/** A strip of items that are still loading. */
export function SkeletonOneRowContainer() {
  return <Strip>{() => <SlideCard />}</Strip>;
}

export function SkeletonTwoRowContainer() {
  return (
    <Strip>
      {() => (
        <>
          <SlideCard />
          <SlideCard />
        </>
      )}
    </Strip>
  );
}

function Strip({ children }: { children: () => ReactNode }) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {places.map((place) => (
        <View key={place}>{children()}</View>
      ))}
    </ScrollView>
  );
}

function SlideCard() {
  return (
    <Pulse style={styles.card}>
      <View style={[styles.shape, styles.picture]} />
      <View style={[styles.shape, styles.designer]} />
      <View style={[styles.shape, styles.name]} />
      <View style={[styles.shape, styles.price]} />
    </Pulse>
  );
}

const styles = StyleSheet.create({
  strip: { paddingLeft: 20, gap: 10 },
  card: { width: 200 },
  shape: { backgroundColor: colors.gray.gray100 },
  picture: { height: 260 },
  designer: { width: "60%", height: 17, marginTop: 8 },
  name: { width: "90%", height: 16, marginTop: 4 },
  price: { width: "50%", height: 17, marginTop: 10 },
});
