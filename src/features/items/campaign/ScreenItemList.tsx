import { FlashList } from "@shopify/flash-list";
import { useCallback, useMemo, useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { CardItem } from "@/features/items/CardItem";
import { CampaignFilterRow } from "@/features/items/campaign/filter/CampaignFilterRow";
import { CampaignFilterSheet } from "@/features/items/campaign/filter/CampaignFilterSheet";
import type { FilterPanel } from "@/features/items/campaign/filter/chipTitles";
import { ItemListHeader } from "@/features/items/campaign/ItemListHeader";
import { SectionHeading } from "@/features/items/campaign/SectionHeading";
import { useItemList } from "@/features/items/campaign/useItemList";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { colors } from "@/tokens/colors";
import { screenWidth } from "@/tokens/screenSize";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { CardListLoading } from "@/ui/loading/CardListLoading";
import { ListFooterLoading } from "@/ui/loading/ListFooterLoading";

const CARD = screenWidth / 2 - 15;
const TITLE_LEAVES_AT = 140;

/** Below a section's heading, the filter is the first row; it stays in view while the items scroll. */
const FILTER = "filter";
type Row = ItemEntity | typeof FILTER;
const stuck = [0];

export function ScreenItemList() {
  const { loading, moreLoading, sectionInfo, isNewIn, itemList, getMoreItem } = useItemList();
  const [showHeader, setShowHeader] = useState(false);
  const [panel, setPanel] = useState<FilterPanel>("brand");
  const [isPanelOpen, setIsPanelOpen] = useState(false);
  // A list that loads begins at its top.
  if (loading && showHeader) setShowHeader(false);
  const title = sectionInfo?.title;
  const isCollapsing = Boolean(sectionInfo?.description);

  const rows = useMemo<Row[]>(() => (isCollapsing ? [FILTER, ...itemList] : itemList), [isCollapsing, itemList]);
  const amplitudeEvent = useMemo(
    () => ({
      event_id: EnumBrazeEventIds.TapItemThumbnail,
      screen: EnumAmplitudeReferral.CampaignPage,
      campaign: title,
    }),
    [title],
  );

  const openPanel = useCallback((wanted: FilterPanel) => {
    setPanel(wanted);
    setIsPanelOpen(true);
  }, []);

  const filterRow = useMemo(() => <CampaignFilterRow newIn={isNewIn} onOpen={openPanel} />, [isNewIn, openPanel]);

  const renderRow = useCallback(
    ({ item, index }: { item: Row; index: number }) => {
      if (item === FILTER) return filterRow;
      const isLeft = index % 2 === (isCollapsing ? 1 : 0);
      return (
        <CardItem
          wish
          item={item}
          size={CARD}
          paddingLeft={isLeft ? "10px" : "5px"}
          paddingRight={isLeft ? "5px" : "10px"}
          amplitudeEvent={amplitudeEvent}
        />
      );
    },
    [filterRow, isCollapsing, amplitudeEvent],
  );

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    if (y !== TITLE_LEAVES_AT) setShowHeader(y > TITLE_LEAVES_AT);
  }

  return (
    <VeskRootView>
      <ItemListHeader
        title={isCollapsing && !showHeader ? "" : title}
        fontColor={sectionInfo?.fontColor}
        borderNone={isCollapsing && !showHeader}
      />
      {loading ? (
        <CardListLoading cardWidth={CARD} mY={10} />
      ) : (
        <>
          {!isCollapsing && filterRow}
          <FlashList
            data={rows}
            numColumns={2}
            stickyHeaderIndices={isCollapsing ? stuck : undefined}
            keyExtractor={(row, index) => (row === FILTER ? FILTER : `${row.id}-${index}`)}
            getItemType={(row) => (row === FILTER ? FILTER : "item")}
            overrideItemLayout={(layout, row) => {
              if (row === FILTER) layout.span = 2;
            }}
            renderItem={renderRow}
            ListHeaderComponent={isCollapsing && sectionInfo ? <SectionHeading {...sectionInfo} /> : null}
            ListFooterComponent={<Foot isEmpty={itemList.length === 0} isLoading={moreLoading} />}
            onEndReached={getMoreItem}
            onEndReachedThreshold={0.8}
            onScroll={isCollapsing ? followScroll : undefined}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
          />
        </>
      )}
      <CampaignFilterSheet panel={panel} isOpen={isPanelOpen} newIn={isNewIn} onClose={() => setIsPanelOpen(false)} />
    </VeskRootView>
  );
}

function Foot({ isEmpty, isLoading }: { isEmpty: boolean; isLoading: boolean }) {
  if (isEmpty) return <Text style={styles.empty}>해당되는 결과가 없습니다.</Text>;
  return isLoading ? <ListFooterLoading /> : <View style={styles.end} />;
}

const styles = StyleSheet.create({
  empty: {
    marginTop: 160,
    fontFamily: "Pretendard-Medium",
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: colors.gray.gray500,
  },
  end: { height: 24 },
});
