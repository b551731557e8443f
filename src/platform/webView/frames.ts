import type { WebViewProps } from "react-native-webview";

type LoadRequest = Parameters<NonNullable<WebViewProps["onShouldStartLoadWithRequest"]>>[0];

/**
 * Whether a page fills one of its frames with something that it has made itself. Android does not say whether it asks
 * for the page or for a frame. But there the system itself keeps pages from `data:`, and a `blob:` is the page's own.
 */
export const isMadeForFrame = ({ url, isTopFrame }: LoadRequest) => !isTopFrame && /^(blob|data):/i.test(url);
