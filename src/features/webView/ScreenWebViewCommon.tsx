import { KeyboardAvoidingView, Platform, StyleSheet } from "react-native";
import { MonitoredWebView } from "@/features/webView/MonitoredWebView";
import { useWebView } from "@/features/webView/useWebView";
import { onShouldStartLoadWithRequest } from "@/navigation/links/linkPolicy";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { SafeArea } from "@/ui/layout/SafeArea";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Spinner } from "@/ui/loading/Spinner";

/** One web page as a screen. The store's pages bring their own header, and leave through the bridge. */
export function ScreenWebViewCommon() {
  const { urlPath, headerTitle, getAuthCheck, isConnected, webViewRef, ...page } = useWebView();

  if (!isConnected) {
    return (
      <SafeArea>
        <HeaderCommon title="" />
        <Spinner button />
      </SafeArea>
    );
  }

  return (
    <VeskRootView style={styles.toBottomEdge}>
      {!getAuthCheck && <HeaderCommon title={headerTitle} />}
      <KeyboardAvoidingView
        behavior="position"
        enabled={Platform.OS === "android"}
        style={styles.fill}
        contentContainerStyle={styles.fill}
      >
        <MonitoredWebView
          ref={webViewRef}
          address={urlPath}
          hasSwipeHistory
          shouldLoad={onShouldStartLoadWithRequest}
          onLoadStart={page.handleLoadStart}
          onLoadEnd={page.handleCheckAuthPage}
          onMessage={page.handleReceiveMessage}
        />
      </KeyboardAvoidingView>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ toBottomEdge: { paddingBottom: 0 }, fill: { flex: 1 } });
