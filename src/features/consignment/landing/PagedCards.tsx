import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { colors as designColors } from "@/tokens/designColors";

interface PagedCardsProps {
  /** Each child is one card. */
  children: readonly ReactNode[];
  cardWidth: number;
  gap: number;
  /** The space after the last card. */
  tail: number;
  /** The space between the cards and the dots. */
  dotsBelow: number;
}

const MARGIN = 24;

/** Cards that scroll horizontally page by page, with a dot for each. For a dark background. */
export function PagedCards({ children, cardWidth, gap, tail, dotsBelow }: PagedCardsProps) {
  const [current, setCurrent] = useState(0);
  const indexes = children.map((_card, index) => index);

  return (
    <>
      <ScrollView
        horizontal
        // Makes the list focusable, so that it can be scrolled with the keyboard.
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        // Phones use `snapToInterval`. Browsers support only `pagingEnabled`, and stop at the start of each child.
        pagingEnabled
        snapToInterval={cardWidth + gap}
        snapToAlignment="start"
        decelerationRate="fast"
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingRight: tail + MARGIN - gap }}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / (cardWidth + MARGIN)))}
      >
        {indexes.map((index) => (
          <View key={index} style={[styles.page, { marginRight: gap - MARGIN }]}>
            {children[index]}
          </View>
        ))}
      </ScrollView>
      <View style={[styles.dots, { marginTop: dotsBelow }]}>
        {indexes.map((index) => (
          <View key={index} style={[styles.dot, index !== current && styles.otherDot]} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexDirection: "row", marginLeft: MARGIN },
  dots: { flexDirection: "row", justifyContent: "center", gap: 4 },
  dot: { width: 12, height: 2, backgroundColor: designColors.BW[0] },
  otherDot: { opacity: 0.3 },
});
