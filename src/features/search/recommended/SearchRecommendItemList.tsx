import { FlatList, StyleSheet, Text, View } from "react-native";
import { EnumScreenNames } from "@/config/screenNames";
import {
  type RecommendationProps,
  useSearchRecommendItemList,
} from "@/features/search/recommended/useSearchRecommendItemList";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { ThreeColumnContainerLoading } from "@/ui/loading/ThreeColumnContainerLoading";

const separator = () => <View style={styles.separator} />;

/** What else might please, below the last result. */
export function SearchRecommendItemList(props: RecommendationProps) {
  const {
    searchRecommendItems: items,
    searchRecommendItemListLoading: isLoading,
    onRenderItem,
    keyExtractor,
    needTopMargin,
  } = useSearchRecommendItemList({ ...props, currentScreen: EnumScreenNames.SearchScreen });
  if (!isLoading && items.length === 0) return <View style={styles.foot} />;

  return (
    <View style={needTopMargin && styles.apart}>
      <View style={styles.band} />
      <Text role="heading" style={styles.title}>
        이런 상품은 어떠신가요?
      </Text>
      {items.length === 0 ? (
        <ThreeColumnContainerLoading numberOfRows={2} listX={8} cardWidth={(screenWidth - 24) / 3} />
      ) : (
        // The page around it scrolls; it only spreads the drawing of its rows over several moments.
        <FlatList
          scrollEnabled={false}
          data={items}
          numColumns={3}
          initialNumToRender={2}
          keyExtractor={keyExtractor}
          renderItem={onRenderItem}
          ItemSeparatorComponent={separator}
          contentContainerStyle={styles.items}
        />
      )}
      <View style={styles.foot} />
    </View>
  );
}

const styles = StyleSheet.create({
  apart: { marginTop: 40 },
  band: { height: 8, backgroundColor: colors.gray.gray200 },
  title: { ...fonts.title.b18, paddingTop: 28, paddingBottom: 16, paddingHorizontal: 20, color: colors.gray.gray900 },
  items: { paddingHorizontal: 6 },
  separator: { height: 24 },
  foot: { height: 60 },
});
