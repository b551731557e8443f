import { FlashList } from "@shopify/flash-list";
import { StyleSheet } from "react-native";
import { useScreenHome } from "@/features/home/useScreenHome";
import { CardItemDto } from "@/features/items/CardItemDto";
import { VeskRootView } from "@/navigation/VeskRootView";

export function ScreenHome() {
  const { items, loadMore } = useScreenHome();

  return (
    <VeskRootView>
      <FlashList
        data={items}
        numColumns={2}
        keyExtractor={(item) => item.id}
        renderItem={({ item }) => <CardItemDto item={item} />}
        contentContainerStyle={styles.list}
        onEndReached={loadMore}
        showsVerticalScrollIndicator={false}
      />
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 6 } });
