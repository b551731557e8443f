import { StyleSheet, View } from "react-native";
import { MonitoredWebView } from "@/features/webView/MonitoredWebView";
import { PageWithHeader } from "@/features/webView/page/PageWithHeader";
import { PageSheetHeader } from "@/features/webView/sheets/PageSheetHeader";
import { useWebViewBottomModal } from "@/features/webView/sheets/useWebViewBottomModal";
import { colors } from "@/tokens/colors";
import { HiddenHeading } from "@/ui/heading/Heading";
import type { BottomModalProps } from "@/ui/overlay/contents";

/** Shows a web page in a sheet over the current screen. */
export function WebViewCommonBottomModal({ close }: BottomModalProps) {
  const { url, getHeaderTitle, header, closeModal, webViewRef, ...page } = useWebViewBottomModal(close);

  return (
    <View style={styles.sheet}>
      {(header.place === "hidden" || !getHeaderTitle) && <HiddenHeading>{getHeaderTitle || "안내"}</HiddenHeading>}
      <PageWithHeader place={header.place} header={<PageSheetHeader title={getHeaderTitle} onClose={closeModal} />}>
        <MonitoredWebView
          {...header.events}
          ref={webViewRef}
          address={url}
          shouldLoad={page.shouldLoad}
          onTouch={page.handleTouch}
          onLoad={page.sendCodePushVersion}
          onMessage={page.onMessageReceive}
        />
      </PageWithHeader>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1, backgroundColor: colors.white } });
