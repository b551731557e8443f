import type { ComponentProps } from "react";
import NativeWebView from "react-native-webview";
import { isOwnFrameContent } from "../webView/frames";

/**
 * Replaces `react-native-webview` in the payment service's SDK (see `metro.config.js`). The SDK would block frames whose
 * content the page has created itself, because it treats their addresses as links to apps. A certification would fail.
 */
export function WebView({ onShouldStartLoadWithRequest: shouldLoad, ...props }: ComponentProps<typeof NativeWebView>) {
  return (
    <NativeWebView
      {...props}
      onShouldStartLoadWithRequest={shouldLoad && ((request) => isOwnFrameContent(request) || shouldLoad(request))}
    />
  );
}

export default WebView;
