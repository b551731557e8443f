import { StyleSheet, View } from "react-native";
import { HistoryList } from "@/features/orders/history/HistoryList";
import { useScreenMyBuy } from "@/features/orders/history/useScreenMyBuy";
import { screenHeight } from "@/tokens/screenSize";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { Placeholder } from "@/ui/layout/Placeholder";
import { VeskRootView } from "@/ui/layout/VeskRootView";

export function ScreenMyBuy() {
  const pages = useScreenMyBuy();
  return (
    <VeskRootView>
      <HeaderCommon title="구매 내역" />
      <HistoryList
        pages={pages}
        header={<View style={styles.top} />}
        empty={
          <View style={styles.empty}>
            <Placeholder message="구매 내역이 없습니다." />
          </View>
        }
      />
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ top: { height: 20 }, empty: { height: screenHeight * 0.75 } });
