import type { ComponentType, ReactElement, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type PageSource = { uri: string } | { html: string };

export interface PageMessage {
  text: string;
  /** The address of the page that sent it. In the browser, only the origin if it differs from the app's. */
  pageAddress: string;
}

export interface PageState {
  address: string;
  title: string;
  isLoading: boolean;
  /** Whether this view has shown an earlier page. */
  canGoBack: boolean;
}

export interface WebViewHandle {
  /** Sends a message event to the current page, whatever its origin. */
  post(text: string): void;
  /** For secrets: sends the text only if the current page has the origin of `address`. */
  postTo(address: string, text: string): void;
  /** In the browser, works only in pages of the app's own origin. */
  runScript(script: string): void;
  goBack(): void;
  reload(): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Addresses other than http and https show an empty page. */
  source: PageSource;
  style?: StyleProp<ViewStyle>;
  /** Shown over the page until its first load ends. */
  loading?: ReactElement;
  /** Shown if the page could not be loaded. */
  failure?: (reload: () => void) => ReactElement;
  /** Runs in every page after it has loaded. In the browser, only in pages of the app's own origin. */
  scriptOnLoad?: string;
  /** Called with texts that the page passes to `window.ReactNativeWebView.postMessage`. */
  onMessage?: (message: PageMessage) => void;
  /** Called when the user touches the page. In the browser, only if the page did not have the focus. */
  onTouch?: () => void;
  /** Called when another page starts to load. In the browser, only if the current page has the app's own origin. */
  onLoadStart?: () => void;
  /** Called after a successful load. In the browser, also after a failed load of a later page. */
  onLoad?: () => void;
  /** Called after every load, also after a failed one. */
  onLoadEnd?: (address: string) => void;
  onState?: (state: PageState) => void;
  /**
   * Called before another page loads, and before a frame opens another app. False cancels it. iOS also calls it for
   * other pages in frames. The browser calls it only for links in pages of the app's own origin.
   */
  shouldLoad?: (address: string) => boolean;
  /** Whether a swipe goes back and forward in the view's history. */
  hasSwipeHistory?: boolean;
  /** Disables the cache. */
  isUncached?: boolean;
  isScrollable?: boolean;
  /** Hosts whose pages send their monitoring events through the app. These events do not reach `onMessage`. */
  monitoredHosts?: string[];
}

export interface WebViews {
  WebView: ComponentType<WebViewProps>;
}
