import { FlashList } from "@shopify/flash-list";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { HomeUnreachable } from "@/features/home/HomeUnreachable";
import { useScreenHome } from "@/features/home/useScreenHome";
import { CardItemDto } from "@/features/items/CardItemDto";
import { VeskRootView } from "@/navigation/VeskRootView";
import { colors } from "@/ui/tokens/colors";

export function ScreenHome() {
  const { items, hasFailed, isLoading, loadMore, retry } = useScreenHome();

  return (
    <VeskRootView>
      {isLoading && <ActivityIndicator color={colors.gray.gray500} style={styles.fill} />}
      {hasFailed && <HomeUnreachable onRetry={retry} />}
      {items.length > 0 && (
        <FlashList
          data={items}
          numColumns={2}
          keyExtractor={(item) => item.id}
          renderItem={({ item }) => <CardItemDto item={item} />}
          ListFooterComponent={<View style={styles.end} />}
          contentContainerStyle={styles.list}
          onEndReached={loadMore}
          showsVerticalScrollIndicator={false}
        />
      )}
    </VeskRootView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { paddingHorizontal: 10 },
  end: { height: 24 },
});
