import { KeyboardAvoidingView, Platform, StyleSheet } from "react-native";
import { MonitoredWebView } from "@/features/webView/MonitoredWebView";
import { HeadedPage } from "@/features/webView/page/HeadedPage";
import { useWebView } from "@/features/webView/useWebView";
import { onShouldStartLoadWithRequest } from "@/navigation/links/linkPolicy";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { SafeArea } from "@/ui/layout/SafeArea";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Spinner } from "@/ui/loading/Spinner";

/** One web page as a screen. Pages of the store bring their own header, and leave through the bridge. */
export function ScreenWebViewCommon() {
  const { urlPath, headerTitle, header, isConnected, webViewRef, ...page } = useWebView();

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
      {/* Ends where the window ends, which is what it compares with the keyboard: the header must lie inside. */}
      <KeyboardAvoidingView
        behavior="position"
        enabled={Platform.OS === "android"}
        style={styles.fill}
        contentContainerStyle={styles.fill}
      >
        <HeadedPage place={header.place} header={<HeaderCommon title={headerTitle} />}>
          <MonitoredWebView
            ref={webViewRef}
            address={urlPath}
            hasSwipeHistory
            shouldLoad={onShouldStartLoadWithRequest}
            onLoadStart={page.handleLoadStart}
            onLoad={header.events.onLoad}
            onLoadEnd={page.handleCheckAuthPage}
            onState={page.handlePageState}
            onMessage={page.handleReceiveMessage}
          />
        </HeadedPage>
      </KeyboardAvoidingView>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ toBottomEdge: { paddingBottom: 0 }, fill: { flex: 1 } });
