import { useMemo, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import type { GridItemsProps } from "@/features/home/itemGroups/GridItemsProps";
import { ThreeToTwoItemCard } from "@/features/home/itemGroups/ThreeToTwoItemCard";
import { cardsInRow, cardWidthIn } from "@/features/items/card/SmallCard";
import { colors } from "@/tokens/colors";
import { PagedScroll } from "@/ui/carousel/PagedScroll";
import { chunked } from "@/ui/list/arrays";

const MAX_ITEMS = 30;
const noItems: readonly ItemDto[] = [];

/** The height of the texts: two lines for the brand, then name, price and original price. */
const TEXT_HEIGHT = 90;

const ROW_GAP = 8;

function threeToTwoLayout(windowWidth: number) {
  const perRow = cardsInRow(windowWidth);
  const cardWidth = cardWidthIn(windowWidth);
  const rowHeight = cardWidth * 1.2 + TEXT_HEIGHT;
  return { perRow, cardWidth, rowHeight, height: 2 * rowHeight + ROW_GAP };
}

/** A carousel with two rows of small cards on each page. */
export function HomeGridItemsThreeToTwo({ itemGroup, ...cardProps }: GridItemsProps) {
  const { width } = useWindowDimensions();
  const { perRow, cardWidth, rowHeight, height } = threeToTwoLayout(width);
  const items = itemGroup?.itemGroup?.items ?? noItems;
  const [current, setCurrent] = useState(0);

  const perPage = 2 * perRow;
  const pages = useMemo(() => {
    const shown = items.length < perRow ? [] : items.slice(0, MAX_ITEMS);
    return chunked(shown, perPage);
  }, [items, perRow, perPage]);
  if (pages.length === 0) return null;

  return (
    <View style={styles.frame}>
      <PagedScroll
        width={width}
        style={{ width, height: items.length > perRow ? height : rowHeight }}
        loops
        onPageChange={setCurrent}
      >
        {pages.map((page) => (
          <View key={page[0]?.id} style={styles.page}>
            {page.map((item) => (
              <View key={item.id} style={{ height: rowHeight }}>
                <ThreeToTwoItemCard item={item} width={cardWidth} {...cardProps} />
              </View>
            ))}
          </View>
        ))}
      </PagedScroll>
      <View style={styles.dots}>
        {pages.map((page, index) => (
          <View key={page[0]?.id} style={[styles.dot, index === current && styles.currentDot]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingTop: 16, paddingBottom: 12 },
  page: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 20, columnGap: 8, rowGap: ROW_GAP },
  dots: { height: 6, marginTop: 24, flexDirection: "row", justifyContent: "center", gap: 8 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.gray.gray900, opacity: 0.15 },
  currentDot: { opacity: 1 },
});
