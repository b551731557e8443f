import type { ComponentProps } from "react";
import NativeWebView from "react-native-webview";
import { openFromPage } from "../links";
import { isOwnFrameContent } from "../webView/frames";
import { isWebAddress, loadsInView } from "../webView/origin";

type Props = ComponentProps<typeof NativeWebView>;
type LoadRequest = Parameters<NonNullable<Props["onShouldStartLoadWithRequest"]>>[0];

/**
 * Replaces `react-native-webview` in the payment service's SDK (see `metro.config.js`), because the SDK
 * - blocks frames whose content the page has created itself, for which a certification would fail,
 * - opens no store page if the app of a card or a bank is missing,
 * - takes a message from any page for the result. Its own page has no web address, unlike those of card companies.
 */
export function WebView({ onShouldStartLoadWithRequest: shouldLoad, onMessage, ...props }: Props) {
  function handleRequest(request: LoadRequest) {
    if (isOwnFrameContent(request)) return true;
    if (loadsInView(request.url)) return shouldLoad?.(request) ?? true;
    openFromPage(request.url).catch(() => undefined);
    return false;
  }

  return (
    <NativeWebView
      {...props}
      onMessage={(event) => !isWebAddress(event.nativeEvent.url) && onMessage?.(event)}
      onShouldStartLoadWithRequest={handleRequest}
    />
  );
}

export default WebView;
