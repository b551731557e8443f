import { FlashList } from "@shopify/flash-list";
import { useCallback, useMemo, useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, useWindowDimensions, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { FilterButtonList } from "@/features/filters/modal/row/FilterButtonList";
import { SectionHeading } from "@/features/itemLists/campaign/SectionHeading";
import { useItemList } from "@/features/itemLists/campaign/useItemList";
import { ItemListHeader } from "@/features/itemLists/ItemListHeader";
import { CardItem } from "@/features/items/CardItem";
import { PlaceHolderText } from "@/features/items/grid/PlaceHolderText";
import type { ItemEntity } from "@/features/items/opening/itemEntity";
import { useRouteParam } from "@/routes/useRouteParam";
import { EnumFilterTarget } from "@/state/search/filterModals";
import type { PagedList } from "@/state/serverLists/usePagedList";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { GoneNotice } from "@/ui/failure/GoneNotice";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { NextPageFooter } from "@/ui/list/NextPageFooter";
import { CardListLoading } from "@/ui/loading/CardListLoading";

const TITLE_HIDDEN_OFFSET = 140;

/** If the section has a heading, the filter is the first row of the list and sticks to the top. */
const FILTER = "filter";
type Row = ItemEntity | typeof FILTER;
const stickyIndices = [0];

/** The key resets the page and its filter if a link changes the section of the open page. */
export function ScreenItemList() {
  const { campaignId } = useRouteParam("ScreenItemList");
  return <ItemList key={campaignId} campaignId={campaignId} />;
}

function ItemList({ campaignId }: { campaignId: string }) {
  const { list, isGone, sectionInfo, isNewIn } = useItemList(campaignId);
  const { items, isLoading } = list;
  const [showHeader, setShowHeader] = useState(false);
  const cardWidth = useWindowDimensions().width / 2 - 15;
  // A list that reloads starts at the top.
  if (isLoading && showHeader) setShowHeader(false);
  const title = sectionInfo?.title;
  const isCollapsing = Boolean(sectionInfo?.description);

  const rows = useMemo<Row[]>(() => (isCollapsing ? [FILTER, ...items] : items), [isCollapsing, items]);
  const amplitudeEvent = useMemo(
    () => ({
      event_id: EnumBrazeEventIds.TapItemThumbnail,
      screen: EnumAmplitudeReferral.CampaignPage,
      campaign: title,
    }),
    [title],
  );

  const newIn = isNewIn || items.length === 0;
  const filterRow = useMemo(
    () => <FilterButtonList target={EnumFilterTarget.Curation} newIn={newIn} brand condition price sort />,
    [newIn],
  );

  const renderRow = useCallback(
    ({ item, index }: { item: Row; index: number }) => {
      if (item === FILTER) return filterRow;
      const isLeft = index % 2 === (isCollapsing ? 1 : 0);
      return (
        <CardItem
          wish
          item={item}
          size={cardWidth}
          paddingLeft={isLeft ? "10px" : "5px"}
          paddingRight={isLeft ? "5px" : "10px"}
          amplitudeEvent={amplitudeEvent}
        />
      );
    },
    [filterRow, isCollapsing, cardWidth, amplitudeEvent],
  );

  function updateHeader({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    if (y !== TITLE_HIDDEN_OFFSET) setShowHeader(y > TITLE_HIDDEN_OFFSET);
  }

  if (isGone) {
    return (
      <VeskRootView>
        <ItemListHeader title="" />
        <GoneNotice subject="기획전" />
      </VeskRootView>
    );
  }

  return (
    <VeskRootView>
      <ItemListHeader
        title={isCollapsing && !showHeader ? "" : title}
        fontColor={sectionInfo?.fontColor}
        borderNone={isCollapsing && !showHeader}
      />
      {isLoading ? (
        <CardListLoading cardWidth={cardWidth} mY={10} />
      ) : (
        <>
          {!isCollapsing && filterRow}
          <FlashList
            data={rows}
            numColumns={2}
            stickyHeaderIndices={isCollapsing ? stickyIndices : undefined}
            keyExtractor={(row) => (row === FILTER ? FILTER : row.id)}
            getItemType={(row) => (row === FILTER ? FILTER : "item")}
            overrideItemLayout={(layout, row) => {
              if (row === FILTER) layout.span = 2;
            }}
            renderItem={renderRow}
            ListHeaderComponent={isCollapsing && sectionInfo ? <SectionHeading {...sectionInfo} /> : null}
            ListFooterComponent={
              list.hasFailed ? (
                <FailureNotice message="상품을 불러오지 못했습니다." onRetry={list.reload} style={styles.failure} />
              ) : (
                <Foot list={list} />
              )
            }
            onEndReached={list.loadMore}
            onEndReachedThreshold={0.8}
            onScroll={isCollapsing ? updateHeader : undefined}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
          />
        </>
      )}
    </VeskRootView>
  );
}

function Foot({ list }: { list: PagedList<ItemEntity> }) {
  if (list.items.length === 0) return <PlaceHolderText top={160} />;
  return (
    <View style={styles.end}>
      <NextPageFooter {...list} />
    </View>
  );
}

const styles = StyleSheet.create({ end: { minHeight: 24 }, failure: { marginTop: 128 } });
