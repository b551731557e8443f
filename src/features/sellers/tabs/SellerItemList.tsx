import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { FilterList } from "@/features/filters/FilterList";
import { ItemGrid } from "@/features/items/grid/ItemGrid";
import { PlaceHolderText } from "@/features/items/grid/PlaceHolderText";
import { SellerEndSellTabLoading } from "@/features/sellers/tabs/SellerEndSellTabLoading";
import { useSellerItemList } from "@/features/sellers/tabs/useSellerItemList";
import { VeskSearchBar } from "@/features/sellers/tabs/VeskSearchBar";
import { NextPageFooter } from "@/ui/list/NextPageFooter";
import { SearchSoldAndCount } from "@/ui/list/SearchSoldAndCount";
import { TabScrollView } from "@/ui/tabs/TabScrollView";

/** A seller's items, on sale and sold. */
export const SellerItemList = memo(function SellerItemList({ sellerId }: { sellerId: string }) {
  const { keyword, search, filterType, list, onRefresh, soldAndCount } = useSellerItemList(sellerId);

  const controls = (
    <>
      <VeskSearchBar submitted={keyword} onSubmit={search} />
      <FilterList filterType={filterType} doNotClearFilter padding="16px 12px 8px 12px" />
      <SearchSoldAndCount {...soldAndCount} wrapStyleProps={styles.count} />
    </>
  );

  return (
    <ItemGrid
      list={list}
      layout={soldAndCount.column}
      amplitudeReferral={EnumAmplitudeReferral.SellerPage}
      previousScreen="ScreenSeller"
      renderScrollComponent={TabScrollView}
      ListHeaderComponent={list.isLoading ? null : controls}
      ListHeaderComponentStyle={styles.overItems}
      loading={<SellerEndSellTabLoading columnType={soldAndCount.column} />}
      empty={<PlaceHolderText top={100} text="판매중 상품이 없습니다." />}
      ListFooterComponent={
        <View style={styles.foot}>
          <NextPageFooter {...list} />
        </View>
      }
      onEndReachedThreshold={0.5}
      onRefresh={onRefresh}
    />
  );
});

const styles = StyleSheet.create({
  count: { padding: 16 },
  // The tooltip of the column button extends below the controls.
  overItems: { zIndex: 1 },
  foot: { height: 200 },
});
