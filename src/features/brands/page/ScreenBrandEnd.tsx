import { Platform, StyleSheet, View } from "react-native";
import { BrandEndHeader } from "@/features/brands/page/BrandEndHeader";
import { BrandEndItemList } from "@/features/brands/page/BrandEndItemList";
import { useRouteParam } from "@/routes/useRouteParam";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { useScrollValue } from "@/ui/list/useScrollValue";
import { Spinner } from "@/ui/loading/Spinner";
import { KeyboardStickyView } from "@/ui/overlay/layer/KeyboardStickyView";

/** The page of a brand. The key resets it if a link changes the brand of the open page. */
export function ScreenBrandEnd() {
  const { designerId } = useRouteParam("ScreenBrandEnd");
  if (designerId) return <BrandPage key={designerId} designerId={designerId} />;
  return (
    <View style={styles.waiting}>
      <Spinner />
    </View>
  );
}

function BrandPage({ designerId }: { designerId: string }) {
  const { scroll, onScroll } = useScrollValue();

  return (
    <VeskRootView style={styles.underStatusBar}>
      <BrandEndHeader designerId={designerId} scroll={scroll} />
      {/* On iOS, the list adjusts to the keyboard itself. */}
      <KeyboardStickyView enabled={Platform.OS === "android"}>
        <BrandEndItemList designerId={designerId} scroll={scroll} onScroll={onScroll} />
      </KeyboardStickyView>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: "center", justifyContent: "center" },
  underStatusBar: { paddingTop: 0 },
});
