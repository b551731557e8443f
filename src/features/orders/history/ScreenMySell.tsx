import { StyleSheet, Text, View } from "react-native";
import { HistoryList } from "@/features/orders/history/HistoryList";
import { SellerSwiper } from "@/features/orders/history/SellerSwiper";
import { SellerSearchBox, SellerSearchSoldAndCount } from "@/features/orders/history/sellerSearch";
import { useScreenMySell } from "@/features/orders/history/useScreenMySell";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenHeight } from "@/tokens/screenSize";
import { VeskButton } from "@/ui/button/VeskButton";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";

export function ScreenMySell() {
  const { pages, count, query, setQuery, showAll, setShowAll, startSelling } = useScreenMySell();
  return (
    <VeskRootView>
      <HeaderCommon title="판매 내역" />
      <SellerSwiper />
      <HistoryList
        pages={pages}
        header={
          <View style={styles.header}>
            <SellerSearchBox query={query} setQuery={setQuery} />
            <SellerSearchSoldAndCount count={count} showAll={showAll} setShowAll={setShowAll} />
          </View>
        }
        empty={query ? null : <NothingOnSale onStart={startSelling} />}
      />
    </VeskRootView>
  );
}

function NothingOnSale({ onStart }: { onStart: () => void }) {
  return (
    <View style={styles.empty}>
      <Text style={styles.message}>{"판매중인 상품이 없습니다.\n아래 버튼을 눌러 판매를 등록해보세요!"}</Text>
      <View style={styles.start}>
        <VeskButton text="판매 등록하기" sizeType="Large" onPress={onStart} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 14, paddingTop: 12, paddingHorizontal: 8, paddingBottom: 12 },
  empty: { height: screenHeight * 0.7, alignItems: "center", justifyContent: "center", gap: 20 },
  message: { ...fonts.body.m14, textAlign: "center", color: colors.gray.gray500 },
  start: { width: 178, flexDirection: "row" },
});
