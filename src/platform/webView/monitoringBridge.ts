const PREFIX = "[DATADOG]";

/** Returns a script for pages. It lets the monitoring service's web script send its events through the app. */
export function monitoringScript(hosts: string[]): string {
  return `window.DatadogEventBridge = {
    getAllowedWebViewHosts: () => ${JSON.stringify(JSON.stringify(hosts))},
    send: (event) => window.ReactNativeWebView.postMessage(${JSON.stringify(PREFIX)} + event),
  }; true;`;
}

/** Returns true if the text is a monitoring event. */
export function passToMonitoring(text: string): boolean {
  if (!text.startsWith(PREFIX)) return false;
  import("@datadog/mobile-react-native")
    .then(({ DdSdk }) => DdSdk.consumeWebviewEvent(text.slice(PREFIX.length)))
    .catch(() => undefined);
  return true;
}
