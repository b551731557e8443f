import { KeyboardAvoidingView, Platform, StyleSheet } from "react-native";
import { MonitoredWebView } from "@/features/webView/MonitoredWebView";
import { PageWithHeader } from "@/features/webView/page/PageWithHeader";
import { useWebView } from "@/features/webView/useWebView";
import { originOf } from "@/platform/webView/origin";
import { GoneNotice } from "@/ui/failure/GoneNotice";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { SafeArea } from "@/ui/layout/SafeArea";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Spinner } from "@/ui/loading/Spinner";

/** A screen with a web page. Pages of the store have their own header, and close the screen through the bridge. */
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
      {/* Contains the header too, because it must fill the window to calculate its distance to the keyboard. */}
      <KeyboardAvoidingView
        behavior="position"
        enabled={Platform.OS === "android"}
        style={styles.fill}
        contentContainerStyle={styles.fill}
      >
        <PageWithHeader place={header.place} header={<HeaderCommon title={headerTitle} />}>
          {originOf(urlPath) ? (
            <MonitoredWebView
              ref={webViewRef}
              address={urlPath}
              hasSwipeHistory
              shouldLoad={page.onShouldStartLoadWithRequest}
              onTouch={page.handleTouch}
              onLoadStart={page.handleLoadStart}
              onLoad={header.events.onLoad}
              onLoadEnd={page.handleCheckAuthPage}
              onState={page.handlePageState}
              onMessage={page.handleReceiveMessage}
            />
          ) : (
            <GoneNotice subject="페이지" />
          )}
        </PageWithHeader>
      </KeyboardAvoidingView>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ toBottomEdge: { paddingBottom: 0 }, fill: { flex: 1 } });
