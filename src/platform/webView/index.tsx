import { useImperativeHandle, useRef } from "react";
import { Platform } from "react-native";
import NativeWebView, { type WebViewMessageEvent } from "react-native-webview";
import { isOwnFrameContent } from "./frames";
import { monitoringScript, passToMonitoring } from "./monitoringBridge";
import { allowedSource, originOf } from "./origin";
import type { WebViewProps, WebViews } from "./types";

/** The value of "normal" on iOS. A number, because Android crashes on the name. */
const NORMAL_DECELERATION = 0.998;

/** The script checks the origin itself, because the view may have opened another page before the script runs. */
function createMessageScript(origin: string, text: string): string {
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
  onTouch,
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
      if (origin) view.current?.injectJavaScript(createMessageScript(origin, text));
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
      onTouchStart={onTouch}
      onLoadStart={({ nativeEvent }) => {
        // Android also calls this for history changes without a page load.
        if (Platform.OS !== "android" || nativeEvent.loading) onLoadStart?.();
      }}
      onLoad={() => onLoad?.()}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent.url)}
      onNavigationStateChange={({ url, title, loading: isLoading, canGoBack }) =>
        onState?.({ address: url, title, isLoading, canGoBack })
      }
      onShouldStartLoadWithRequest={shouldLoad && ((request) => isOwnFrameContent(request) || shouldLoad(request.url))}
      // As in browsers and on iOS, an https page may load pictures over http, but not scripts.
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
