import { FlashList } from "@shopify/flash-list";
import { useState } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { appConfig } from "@/config/appConfig";
import { HomeUnreachable } from "@/features/home/HomeUnreachable";
import { useCampaignItems } from "@/features/home/popupStore/useCampaignItems";
import { CardItem } from "@/features/items/CardItem";
import { useRouteParam } from "@/routes/useRouteParam";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { NextPageFooter } from "@/ui/list/NextPageFooter";
import { SkeletonCardList } from "@/ui/loading/SkeletonCardList";

const STORE = "VESK Boutique";
const DESCRIPTION = `베스크 팝업스토어를 놓치셨나요?
전문가가 고른 두 셀러의 명품을
앱에서도 만나 보세요.
매장에서 본 상품 그대로 보내 드립니다.`;
/** At this scroll position, the store's name is off-screen, and the header shows it instead. */
const NAME_HIDDEN_OFFSET = 140;
const DEFAULT_CAMPAIGN = appConfig.IS_DEVELOPMENT ? "CA20220504B" : "CD_POP_UP_C";

export function ScreenPopupstoreList() {
  const params = useRouteParam("ScreenPopupstoreList");
  const list = useCampaignItems(params.listId ?? DEFAULT_CAMPAIGN);
  const { items, isLoading, hasFailed, reload, loadMore } = list;
  const [isNameHidden, setIsNameHidden] = useState(false);
  const size = useWindowDimensions().width / 2 - 15;

  return (
    <VeskRootView>
      <HeaderCommon title={isNameHidden ? STORE : ""} borderNone={!isNameHidden} />
      {isLoading && <SkeletonCardList />}
      {hasFailed && <HomeUnreachable onRetry={reload} />}
      {!isLoading && !hasFailed && (
        <FlashList
          data={items}
          numColumns={2}
          keyExtractor={(_item, index) => `card-${index}`}
          renderItem={({ item, index }) => (
            <CardItem
              item={item}
              wish
              size={size}
              amplitudeEvent={params.amplitudeEvent}
              paddingLeft={index % 2 === 0 ? "10px" : "5px"}
              paddingRight={index % 2 === 0 ? "5px" : "10px"}
            />
          )}
          ListHeaderComponent={<StoreHeader />}
          ListFooterComponent={<NextPageFooter {...list} />}
          onEndReached={loadMore}
          onEndReachedThreshold={0.8}
          onScroll={({ nativeEvent }) => setIsNameHidden(nativeEvent.contentOffset.y > NAME_HIDDEN_OFFSET)}
          showsVerticalScrollIndicator={false}
        />
      )}
    </VeskRootView>
  );
}

function StoreHeader() {
  return (
    <View style={styles.store}>
      <Text style={styles.name}>{STORE}</Text>
      <Text style={styles.description}>{DESCRIPTION}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  store: { paddingTop: 20, paddingHorizontal: 32, paddingBottom: 40, gap: 20 },
  name: { ...fonts.title.b26, textAlign: "center", color: colors.black },
  description: { ...fonts.body.l14, textAlign: "center", color: colors.gray.gray700 },
});
