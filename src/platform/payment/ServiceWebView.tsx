import type { ComponentProps } from "react";
import NativeWebView from "react-native-webview";
import { isMadeForFrame } from "../webView/frames";

/**
 * What the payment service's SDK gets in place of `react-native-webview` (see `metro.config.js`). The SDK takes whatever
 * a page makes for its frames for the address of another app: the frame stays empty, and a certification fails.
 */
export function WebView({ onShouldStartLoadWithRequest: ask, ...props }: ComponentProps<typeof NativeWebView>) {
  return (
    <NativeWebView
      {...props}
      onShouldStartLoadWithRequest={ask && ((request) => isMadeForFrame(request) || ask(request))}
    />
  );
}

export default WebView;
