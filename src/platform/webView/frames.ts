import type { WebViewProps } from "react-native-webview";

type LoadRequest = Parameters<NonNullable<WebViewProps["onShouldStartLoadWithRequest"]>>[0];

/**
 * True if a frame loads content that its page has created (`blob:` or `data:`). Android does not distinguish frames
 * from pages, but that is safe: it never opens `data:` as a page, and a `blob:` always belongs to the current page.
 */
export const isOwnFrameContent = ({ url, isTopFrame }: LoadRequest) => !isTopFrame && /^(blob|data):/i.test(url);
