import type { ComponentType, ReactElement, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type PageSource = { uri: string } | { html: string };

export interface PageMessage {
  text: string;
  /** Of the page that sent it. The browser tells only the origin of a page that is not the app's own. */
  pageAddress: string;
}

export interface PageState {
  address: string;
  title: string;
  isLoading: boolean;
  /** Within the pages that this view has shown. */
  canGoBack: boolean;
}

export interface WebViewHandle {
  /** Whatever page is there receives the text as a message event. */
  post(text: string): void;
  /** For secrets: the text arrives only if the page that is there by then has the origin of `address`. */
  postTo(address: string, text: string): void;
  /** In the browser only in pages of the app's own origin. */
  runScript(script: string): void;
  goBack(): void;
  reload(): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Any address that is not of the web shows an empty page. */
  source: PageSource;
  style?: StyleProp<ViewStyle>;
  /** Shown over the page until its first load ends. */
  loading?: ReactElement;
  /** Shown over a page that could not be loaded. In the browser, its own notice stands there. */
  failure?: (reload: () => void) => ReactElement;
  /** Run in every page once it has loaded; in the browser only in pages of the app's own origin. */
  scriptOnLoad?: string;
  /** Texts that the page hands to `window.ReactNativeWebView.postMessage`. */
  onMessage?: (message: PageMessage) => void;
  /** The page is about to give way to another. The browser tells it only of pages of the app's own origin. */
  onLoadStart?: () => void;
  /** After a load that succeeded. The browser does not tell of a failure. */
  onLoad?: () => void;
  /** Also after a load that failed. */
  onLoadEnd?: (address: string) => void;
  onState?: (state: PageState) => void;
  /**
   * Asked before every move to another page, and before a frame leads to another app; false keeps the present one. iOS
   * also asks about other pages in frames, the browser only about links in pages of the app's own origin.
   */
  shouldLoad?: (address: string) => boolean;
  /** Lets a swipe go back and forth in the history of the page. */
  hasSwipeHistory?: boolean;
  /** Always fetches the page anew. */
  isUncached?: boolean;
  isScrollable?: boolean;
  /** Pages whose own monitoring joins the app's session. Its messages do not reach `onMessage`. */
  monitoredHosts?: string[];
}

export interface WebViews {
  WebView: ComponentType<WebViewProps>;
}
