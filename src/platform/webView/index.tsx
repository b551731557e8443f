import { useImperativeHandle, useRef } from "react";
import NativeWebView, { type WebViewMessageEvent } from "react-native-webview";
import { monitoringScript, passToMonitoring } from "./monitoringBridge";
import type { WebViewProps, WebViews } from "./types";

/** As a number, for only iOS knows it by name: Android's view crashes on a text. */
const NORMAL_DECELERATION = 0.998;

function PhoneWebView({
  ref,
  source,
  style,
  loading,
  scriptOnLoad,
  onMessage,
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
      source={source}
      style={style}
      originWhitelist={["*"]}
      startInLoadingState={loading !== undefined}
      renderLoading={loading && (() => loading)}
      injectedJavaScript={scriptOnLoad && `${scriptOnLoad}; true;`}
      injectedJavaScriptBeforeContentLoaded={monitoredHosts && monitoringScript(monitoredHosts)}
      onMessage={receive}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent.url)}
      onNavigationStateChange={({ url, title, loading: isLoading, canGoBack }) =>
        onState?.({ address: url, title, isLoading, canGoBack })
      }
      onShouldStartLoadWithRequest={shouldLoad && (({ url }) => shouldLoad(url))}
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
