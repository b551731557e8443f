/*
 * Builds one scrolling grid in which the brand's sections are the list header and the items
 * follow. `useBrandEndItemList` supplies one `selection` that the search field, category and
 * lineup sections share, so a choice in one is visible to the others. The same hook supplies the
 * item list, the filter request and the column setting that picks the layout. Scroll events leave
 * through `onScroll`, while `scroll` is written here directly when the layout changes.
 */
import { memo, useEffect } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { BrandEndCategory } from "@/features/brands/page/BrandEndCategory";
import { BrandEndLineup } from "@/features/brands/page/BrandEndLineup";
import { BrandEndSearch } from "@/features/brands/page/BrandEndSearch";
import { BrandEndBanner } from "@/features/brands/page/banner/BrandEndBanner";
import { RealTimePopularItems } from "@/features/brands/page/ranking/RealTimePopularItems";
import { useBrandEndItemList } from "@/features/brands/page/useBrandEndItemList";
import { FilterList } from "@/features/filters/FilterList";
import { ItemGrid } from "@/features/items/grid/ItemGrid";
import { RecommendedGrid } from "@/features/items/grid/RecommendedGrid";
import { SearchKeywordRegistration } from "@/features/notifications/keywordAlarm/SearchKeywordRegistration";
import { NextPageFooter } from "@/ui/list/NextPageFooter";
import { SearchSoldAndCount } from "@/ui/list/SearchSoldAndCount";
import type { useScrollValue } from "@/ui/list/useScrollValue";

const referral = EnumAmplitudeReferral.DesignerEndPage;

/**
 * `scroll` and `onScroll` must come from the same `useScrollValue` call that feeds the page
 * header, or the header's fade would not follow this list.
 */
interface BrandEndItemListProps extends ReturnType<typeof useScrollValue> {
  designerId: string;
}

/** The scrollable content of a brand's page: its sections, then its items. */
export const BrandEndItemList = memo(function BrandEndItemList({
  designerId,
  scroll,
  onScroll,
}: BrandEndItemListProps) {
  const { selection, filterType, request, list, onRefresh, recommended, soldAndCount } =
    useBrandEndItemList(designerId);
  const { height } = useWindowDimensions();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new layout starts at the top without a scroll event
  useEffect(() => scroll.setValue(0), [scroll, soldAndCount.column]);

  // Passed as an element and not as a component, so a new render updates the sections in place. A
  // component function created here would remount them, and the search field would lose its focus.
  const sections = (
    <>
      <BrandEndBanner designerId={designerId} />
      <RealTimePopularItems designerId={designerId} brandendRefresh={list.refreshing} />
      <BrandEndSearch designerId={designerId} selection={selection} />
      <BrandEndCategory selection={selection} />
      <BrandEndLineup designerIds={[designerId]} selection={selection} />
      <FilterList filterType={filterType} request={request} doNotClearFilter />
      <SearchSoldAndCount {...soldAndCount} tooltipNone wrapStyleProps={styles.count} />
    </>
  );

  // Recommendations take the place of the paging footer as soon as `recommended` is set. `isApart`
  // tells them whether items of the brand's own list stand above them.
  const footer = recommended ? (
    <RecommendedGrid {...recommended} isApart={list.items.length > 0} amplitudeReferral={referral} />
  ) : (
    <View style={styles.footer}>
      <NextPageFooter {...list} />
    </View>
  );

  // Any column value other than "Three" gives the "Two" layout. The empty view gets its minimum
  // height only while there are no recommended items: a window of 900 reserves 300, and with
  // recommendations the view shrinks to its content.
  return (
    <ItemGrid
      list={list}
      layout={soldAndCount.column === "Three" ? "Dense" : "Two"}
      amplitudeReferral={referral}
      previousScreen="ScreenBrandEnd"
      ListHeaderComponent={sections}
      empty={
        // The minimum height keeps the search field in place and above the keyboard.
        <View style={!recommended?.items.length && { minHeight: height / 3 }}>
          <SearchKeywordRegistration request={request} />
        </View>
      }
      ListFooterComponent={footer}
      onRefresh={onRefresh}
      onScroll={onScroll}
      automaticallyAdjustKeyboardInsets
    />
  );
});

const styles = StyleSheet.create({
  count: { paddingTop: 8, paddingBottom: 14, paddingHorizontal: 16 },
  footer: { height: 60 },
});
