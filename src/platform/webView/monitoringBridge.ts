const PREFIX = "[DATADOG]";

/** What the monitoring service's script looks for in a page, to hand its findings to the app instead of sending them. */
export function monitoringScript(hosts: string[]): string {
  return `window.DatadogEventBridge = {
    getAllowedWebViewHosts: () => ${JSON.stringify(JSON.stringify(hosts))},
    send: (event) => window.ReactNativeWebView.postMessage(${JSON.stringify(PREFIX)} + event),
  }; true;`;
}

/** True when the text was one of monitoring's own. */
export function passToMonitoring(text: string): boolean {
  if (!text.startsWith(PREFIX)) return false;
  import("@datadog/mobile-react-native")
    .then(({ DdSdk }) => DdSdk.consumeWebviewEvent(text.slice(PREFIX.length)))
    .catch(() => undefined);
  return true;
}
