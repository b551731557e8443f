import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { buildSettings } from "@/config/appConfig";
import { WebView } from "@/platform/webView";
import type { WebViewProps } from "@/platform/webView/types";
import { colors } from "@/tokens/colors";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Spinner } from "@/ui/loading/Spinner";

/** A page whose own monitoring joins the app's session, under a spinner until it has loaded. */
export function MonitoredWebView({ address, ...props }: Omit<WebViewProps, "source"> & { address: string }) {
  const source = useMemo(() => ({ uri: address }), [address]);
  return (
    <WebView
      {...props}
      source={source}
      loading={<Spinner />}
      failure={(reload) => (
        <FailureNotice message="화면을 불러오지 못했습니다." onRetry={reload} style={styles.failure} />
      )}
      monitoredHosts={buildSettings.monitoring.webViewHosts}
    />
  );
}

const styles = StyleSheet.create({ failure: { ...StyleSheet.absoluteFill, backgroundColor: colors.white } });
