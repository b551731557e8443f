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
        // Nothing in it takes the focus, without which a keyboard could not page.
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        // Phones go by the interval. A browser knows only pages, and stops where each child begins.
        pagingEnabled
        snapToInterval={cardWidth + gap}
        snapToAlignment="start"
        decelerationRate="fast"
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingRight: tail + MARGIN - gap }}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / (cardWidth + MARGIN)))}
      >
        {places.map((place) => (
          <View key={place} style={[styles.page, { marginRight: gap - MARGIN }]}>
            {children[place]}
          </View>
        ))}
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
  page: { flexGrow: 1, flexDirection: "row", marginLeft: MARGIN },
  dots: { flexDirection: "row", justifyContent: "center", gap: 4 },
  dot: { width: 12, height: 2, backgroundColor: colors.BW[0] },
  otherDot: { opacity: 0.3 },
});
