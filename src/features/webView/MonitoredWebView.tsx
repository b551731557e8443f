import { buildSettings } from "@/config/appConfig";
import { WebPage, type WebPageProps } from "@/features/webView/WebPage";
import { Spinner } from "@/ui/loading/Spinner";

/** A web page that sends its monitoring events through the app. Shows a spinner until it has loaded. */
export function MonitoredWebView(props: WebPageProps) {
  return <WebPage {...props} loading={<Spinner />} monitoredHosts={buildSettings.monitoring.webViewHosts} />;
}
