import { useMemo } from "react";
import { buildSettings } from "@/config/appConfig";
import { WebView } from "@/platform/webView";
import type { WebViewProps } from "@/platform/webView/types";
import { Spinner } from "@/ui/loading/Spinner";

/** A page whose own monitoring joins the app's session, under a spinner until it has loaded. */
export function MonitoredWebView({ address, ...props }: Omit<WebViewProps, "source"> & { address: string }) {
  const source = useMemo(() => ({ uri: address }), [address]);
  return (
    <WebView {...props} source={source} loading={<Spinner />} monitoredHosts={buildSettings.monitoring.webViewHosts} />
  );
}
