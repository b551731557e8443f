import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { colors } from "@/tokens/designColors";

interface PagedCardsProps {
  /** One child a card. */
  children: readonly ReactNode[];
  cardWidth: number;
  gap: number;
  /** The space behind the last card, and that above the dots. */
  tail: number;
  dotsBelow: number;
}

const MARGIN = 24;

/** Cards on a dark ground that are paged sideways, with a dot for each. */
export function PagedCards({ children, cardWidth, gap, tail, dotsBelow }: PagedCardsProps) {
  const [current, setCurrent] = useState(0);
  const places = children.map((_card, place) => place);

  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={cardWidth + gap}
        snapToAlignment="start"
        decelerationRate="fast"
        scrollEventThrottle={16}
        contentContainerStyle={{ gap, paddingLeft: MARGIN, paddingRight: tail }}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / (cardWidth + MARGIN)))}
      >
        {children}
      </ScrollView>
      <View style={[styles.dots, { marginTop: dotsBelow }]}>
        {places.map((place) => (
          <View key={place} style={[styles.dot, place !== current && styles.otherDot]} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: "row", justifyContent: "center", gap: 4 },
  dot: { width: 12, height: 2, backgroundColor: colors.BW[0] },
  otherDot: { opacity: 0.3 },
});
