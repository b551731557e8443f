import { StyleSheet } from "react-native";
import { openAddress } from "@/platform/links";
import { WebView } from "@/platform/webView";
import { useRouteParams } from "@/routes/useRouteParams";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Spinner } from "@/ui/loading/Spinner";

/** Other apps' addresses leave the page where it is. */
function staysInside(address: string): boolean {
  if (/^(https?:|about:blank)/.test(address)) return true;
  openAddress(address).catch(() => undefined);
  return false;
}

/** A page of somebody else's site. Nothing listens to its messages, so it can drive nothing in the app. */
export function ScreenOutsidePage() {
  const { path } = useRouteParams("ScreenExternalItemDetailWebView");
  return (
    <VeskRootView>
      <HeaderCommon />
      <WebView
        source={{ uri: path }}
        style={styles.page}
        loading={<Spinner />}
        shouldLoad={staysInside}
        hasSwipeHistory
      />
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
