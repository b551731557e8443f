/*
 * Shows the brand's popular products as a carousel with up to three rows on a page. The hook
 * delivers the rows already ranked and grouped, along with the handler that opens a tapped
 * product. A skeleton stands in until the first answer, and an empty result removes the section,
 * which is also what a failed first load leads to.
 */
import { useIsFocused } from "@react-navigation/native";
import { memo } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { RankedRow } from "@/features/brands/page/ranking/RankedRow";
import { type RankingProps, useRealTimePopularItems } from "@/features/brands/page/ranking/useRealTimePopularItems";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { SwipedPages } from "@/ui/carousel/SwipedPages";
import { SkeletonLine } from "@/ui/loading/SkeletonLine";

const SIDE = 16;
/**
 * The height fits three rows of 52 and two gaps of 10, together 176. The page's content is 250
 * wide, which leaves 30 of each 280 as space before the next page.
 */
const PAGE = { width: 280, height: 176 };
const AUTOPLAY_MS = 4000;

export const RealTimePopularItems = memo(function RealTimePopularItems(props: RankingProps) {
  const { bannerData, fromAt, isPending, open } = useRealTimePopularItems(props);
  const { width } = useWindowDimensions();
  const isFocused = useIsFocused();
  // True only until the first result, so a later refresh keeps the current pages on screen.
  if (isPending) return <PopularItemsLoading />;
  if (bannerData.length === 0) return null;

  // Two pages are repeated, because the carousel renders the previous and the next page beside the current one.
  const pages = bannerData.length === 2 ? [...bannerData, ...bannerData] : bannerData;

  // The key remounts the carousel when the number of pages changes, so it cannot stay on a page
  // that is gone. Six products make two pages and thus four after the repeat. Autoplay stops while
  // the screen is out of focus.
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          실시간 인기 아이템
        </Text>
        <Text style={styles.time}>{fromAt} 기준</Text>
      </View>
      <SwipedPages
        key={pages.length}
        {...PAGE}
        autoplayMs={isFocused ? AUTOPLAY_MS : undefined}
        style={{ width: width - 2 * SIDE }}
      >
        {pages.map((rows, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pages have no other identity
          <View key={index} style={styles.page}>
            {rows.map((row) => (
              <RankedRow key={row.rank} {...row} onPress={() => open(row)} />
            ))}
          </View>
        ))}
      </SwipedPages>
    </View>
  );
});

/** Keeps room for the section, which most brands have. */
function PopularItemsLoading() {
  // Uses the section's own styles and the carousel's height, so the content below hardly moves
  // when the products arrive.
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <SkeletonLine width="40%" height={24} />
      </View>
      <View style={[styles.page, { height: PAGE.height }]}>
        {[1, 2, 3].map((rank) => (
          <SkeletonLine key={rank} width="100%" height={52} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 28, paddingHorizontal: SIDE, paddingBottom: 8 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", marginBottom: 16 },
  title: { ...fonts.label.semiBold17, color: colors.gray.gray900 },
  time: { ...fonts.body.l12, color: colors.gray.gray600 },
  page: { width: 250, gap: 10 },
});
