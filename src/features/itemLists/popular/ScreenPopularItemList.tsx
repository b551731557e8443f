import { useState } from "react";
import { View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { FilterList } from "@/features/filters/FilterList";
import { ItemListHeader } from "@/features/itemLists/ItemListHeader";
import { ProductHeading } from "@/features/itemLists/popular/ProductHeading";
import { usePopularItemList } from "@/features/itemLists/popular/usePopularItemList";
import { ItemGrid } from "@/features/items/grid/ItemGrid";
import { PlaceHolderText } from "@/features/items/grid/PlaceHolderText";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { useScrollValue } from "@/ui/list/useScrollValue";
import { SkeletonCardList } from "@/ui/loading/SkeletonCardList";

const FADE_FROM = 42;

/** The items of a popular product. The title in the header fades in while the heading scrolls off-screen. */
export function ScreenPopularItemList() {
  const { title, heading, filterType, list } = usePopularItemList();
  const { scroll, onScroll } = useScrollValue();
  const [headingHeight, setHeadingHeight] = useState(0);
  const titleOpacity = scroll.interpolate({
    inputRange: headingHeight > FADE_FROM ? [FADE_FROM, headingHeight] : [0, headingHeight || 1],
    outputRange: [0, 1],
    extrapolate: "clamp",
  });

  return (
    <VeskRootView>
      <ItemListHeader borderNone title={title} titleOpacity={titleOpacity} />
      <ItemGrid
        list={list}
        layout="Spaced"
        amplitudeReferral={EnumAmplitudeReferral.LineUpSearch}
        previousScreen="ScreenLineup"
        ListHeaderComponent={
          heading && (
            <View onLayout={({ nativeEvent }) => setHeadingHeight(nativeEvent.layout.height)}>
              <ProductHeading {...heading} />
              <FilterList filterType={filterType} doNotClearFilter padding="12px 10px 2px 10px" />
            </View>
          )
        }
        loading={<SkeletonCardList />}
        empty={<PlaceHolderText top={120} />}
        onEndReachedThreshold={2}
        onScroll={onScroll}
      />
    </VeskRootView>
  );
}
