/*
 * Reads the brand's id from the route and shows either the brand's page or a notice that it is
 * gone. The page creates one scroll value and gives it to both the header and the list, which is
 * how the list's movement drives the header's fade.
 */
import { Platform, StyleSheet } from "react-native";
import { isGone } from "@/api/gateway/client";
import { BrandEndHeader } from "@/features/brands/page/BrandEndHeader";
import { BrandEndItemList } from "@/features/brands/page/BrandEndItemList";
import { useBrandFollow } from "@/features/brands/useBrandFollow";
import { useRouteParam } from "@/routes/useRouteParam";
import { GoneNotice } from "@/ui/failure/GoneNotice";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { useScrollValue } from "@/ui/list/useScrollValue";
import { KeyboardStickyView } from "@/ui/overlay/layer/KeyboardStickyView";

/** The page of a brand. The key resets it if a link changes the brand of the open page. */
export function ScreenBrandEnd() {
  const { designerId } = useRouteParam("ScreenBrandEnd");
  return <BrandPage key={designerId} designerId={designerId} />;
}

function BrandPage({ designerId }: { designerId: string }) {
  const { scroll, onScroll } = useScrollValue();
  const { designerData, error } = useBrandFollow({ designerId });

  // Only `null` means that the brand does not exist. While `designerData` is undefined the page is
  // shown, so loading, and errors that `isGone` does not match, do not bring up the notice.
  if (!designerId || designerData === null || isGone(error)) {
    return (
      <VeskRootView>
        <HeaderCommon title="" />
        <GoneNotice subject="브랜드" />
      </VeskRootView>
    );
  }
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

/**
 * Lets the banner reach the top edge of the screen. The header adds the inset to itself instead.
 */
const styles = StyleSheet.create({ underStatusBar: { paddingTop: 0 } });
