import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { PageSheetHeader } from "@/features/webView/sheets/PageSheetHeader";
import { useWebViewStackModal } from "@/features/webView/sheets/useWebViewStackModal";
import { WebPage } from "@/features/webView/WebPage";
import { onShouldStartLoadWithRequest } from "@/navigation/links/linkPolicy";
import { HiddenHeading } from "@/ui/heading/Heading";

/** Shows a policy or a guide above the other sheets. */
export function WebViewBottomStackModal() {
  const { stackUrl, getHeaderTitle, closeModal, webViewRef, sendCodePushVersion, onMessageReceive } =
    useWebViewStackModal();

  return (
    <SafeAreaView edges={["bottom"]} style={styles.sheet}>
      {!getHeaderTitle && <HiddenHeading>안내</HiddenHeading>}
      <PageSheetHeader title={getHeaderTitle} onClose={closeModal} />
      <WebPage
        ref={webViewRef}
        address={stackUrl}
        shouldLoad={onShouldStartLoadWithRequest}
        onLoad={sendCodePushVersion}
        onMessage={onMessageReceive}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1 } });
