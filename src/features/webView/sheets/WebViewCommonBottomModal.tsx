import { StyleSheet, View } from "react-native";
import { MonitoredWebView } from "@/features/webView/MonitoredWebView";
import { PageSheetHeader } from "@/features/webView/sheets/PageSheetHeader";
import { useWebViewBottomModal } from "@/features/webView/sheets/useWebViewBottomModal";
import { colors } from "@/tokens/colors";
import type { BottomModalProps } from "@/ui/popup/contents";

/** A page to read and close, over the current screen. */
export function WebViewCommonBottomModal({ close }: BottomModalProps) {
  const { url, getHeaderTitle, hideHeader, closeModal, webViewRef, sendCodePushVersion, onMessageReceive } =
    useWebViewBottomModal(close);

  return (
    <View style={styles.sheet}>
      {!hideHeader && <PageSheetHeader title={getHeaderTitle} onClose={closeModal} />}
      <MonitoredWebView ref={webViewRef} address={url} onLoad={sendCodePushVersion} onMessage={onMessageReceive} />
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1, backgroundColor: colors.white } });
