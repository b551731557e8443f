import { FlashList } from "@shopify/flash-list";
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { CARD_WIDTH, CardSellBuyInfoItem } from "@/features/orders/history/CardSellBuyInfoItem";
import type { HistoryEntry } from "@/features/orders/history/historyEntry";
import type { HistoryPages } from "@/features/orders/history/useHistoryPages";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { pagedListProps } from "@/ui/list/pagedListProps";
import { CardListLoading } from "@/ui/loading/CardListLoading";

interface HistoryListProps {
  pages: HistoryPages;
  header: ReactElement;
  /** Shown if there are no entries. */
  empty: ReactElement | null;
}

const SIDE_PADDING = 6;

const renderItem = ({ item }: { item: HistoryEntry }) => <CardSellBuyInfoItem item={item} />;
/** Includes the index, because an item that was bought twice has two entries. */
const keyExtractor = ({ item }: HistoryEntry, index: number) => `${item?.id}-${index}`;

export function HistoryList({ pages, header, empty }: HistoryListProps) {
  const withoutEntries = pages.hasFailed ? (
    <FailureNotice message="내역을 불러오지 못했습니다." onRetry={pages.onRefresh} />
  ) : (
    empty
  );

  return (
    <FlashList
      {...pagedListProps(pages)}
      numColumns={2}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      onEndReachedThreshold={0.8}
      ListHeaderComponent={header}
      ListEmptyComponent={pages.isLoading ? <Skeleton /> : withoutEntries}
      contentContainerStyle={styles.content}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
    />
  );
}

function Skeleton() {
  return (
    <View role="progressbar" aria-label="불러오는 중" style={styles.skeleton}>
      <CardListLoading cardWidth={CARD_WIDTH} listX={8} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: SIDE_PADDING },
  skeleton: { marginHorizontal: -SIDE_PADDING },
});
