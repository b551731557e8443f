import { useImperativeHandle, useRef } from "react";
import { Platform } from "react-native";
import NativeWebView, { type WebViewMessageEvent } from "react-native-webview";
import { isMadeForFrame } from "./frames";
import { monitoringScript, passToMonitoring } from "./monitoringBridge";
import { allowedSource, originOf } from "./origin";
import type { WebViewProps, WebViews } from "./types";

/** As a number, for only iOS knows it by name: Android's view crashes on a text. */
const NORMAL_DECELERATION = 0.998;

/** The page may have changed while the text was on its way, so its origin is looked at there. */
function deliveryTo(origin: string, text: string): string {
  const listener = Platform.OS === "android" ? "document" : "window";
  const event = `new MessageEvent("message", { data: ${JSON.stringify(text)} })`;
  return `if (location.origin === ${JSON.stringify(origin)}) ${listener}.dispatchEvent(${event}); true;`;
}

function PhoneWebView({
  ref,
  source,
  style,
  loading,
  failure,
  scriptOnLoad,
  onMessage,
  onLoadStart,
  onLoad,
  onLoadEnd,
  onState,
  shouldLoad,
  hasSwipeHistory = false,
  isUncached = false,
  isScrollable = true,
  monitoredHosts,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    post: (text) => view.current?.postMessage(text),
    postTo(address, text) {
      const origin = originOf(address);
      if (origin) view.current?.injectJavaScript(deliveryTo(origin, text));
    },
    runScript: (script) => view.current?.injectJavaScript(`${script}; true;`),
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
  }));

  const receive = ({ nativeEvent: { data, url } }: WebViewMessageEvent) => {
    if (!passToMonitoring(data)) onMessage?.({ text: data, pageAddress: url });
  };

  return (
    <NativeWebView
      ref={view}
      source={allowedSource(source)}
      style={style}
      originWhitelist={["*"]}
      startInLoadingState={loading !== undefined}
      renderLoading={loading && (() => loading)}
      renderError={failure && (() => failure(() => view.current?.reload()))}
      injectedJavaScript={scriptOnLoad && `${scriptOnLoad}; true;`}
      injectedJavaScriptBeforeContentLoaded={monitoredHosts && monitoringScript(monitoredHosts)}
      onMessage={receive}
      onLoadStart={({ nativeEvent }) => {
        // Android also reports a step in the history of a page that stays.
        if (Platform.OS !== "android" || nativeEvent.loading) onLoadStart?.();
      }}
      onLoad={() => onLoad?.()}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent.url)}
      onNavigationStateChange={({ url, title, loading: isLoading, canGoBack }) =>
        onState?.({ address: url, title, isLoading, canGoBack })
      }
      onShouldStartLoadWithRequest={shouldLoad && ((request) => isMadeForFrame(request) || shouldLoad(request.url))}
      // As in a browser and on iOS: a page may show pictures over http, but not run scripts.
      mixedContentMode="compatibility"
      allowsBackForwardNavigationGestures={hasSwipeHistory}
      cacheEnabled={!isUncached}
      cacheMode={isUncached ? "LOAD_NO_CACHE" : "LOAD_DEFAULT"}
      scrollEnabled={isScrollable}
      bounces={isScrollable}
      overScrollMode={isScrollable ? "always" : "never"}
      decelerationRate={NORMAL_DECELERATION}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
    />
  );
}

const views: WebViews = { WebView: PhoneWebView };

export const { WebView } = views;
