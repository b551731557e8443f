import { useReactiveVar } from "@apollo/client/react";
import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { clearEnterSpot } from "@/analytics/homeEnterSpot";
import { useLogEvent } from "@/analytics/useLogEvent";
import { receiveMessage } from "@/features/webView/bridge/commonBridge";
import { getInitialPageData } from "@/features/webView/page/getInitialPageData";
import { useHeaderPlace } from "@/features/webView/page/PageWithHeader";
import { createPageChannel } from "@/features/webView/page/pageChannel";
import { usePageBackKey } from "@/features/webView/page/usePageBackKey";
import { usePagePermit } from "@/features/webView/page/usePagePermit";
import { onShouldStartLoadWithRequest } from "@/navigation/links/linkPolicy";
import { isStoreAddress, isStoreOrPartnerPage } from "@/navigation/links/storeOrigin";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { setWindowPanning } from "@/platform/keyboard";
import { useConnection } from "@/platform/network";
import { loadsInView } from "@/platform/webView/origin";
import type { PageMessage, PageState, WebViewHandle } from "@/platform/webView/types";
import { useRouteParam } from "@/routes/useRouteParam";
import { userVar } from "@/state/user/session";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";
import { getVisibleLayers } from "@/ui/overlay/layer/layers";

export function useWebView() {
  const { urlPath, headerTitle } = usePageAddress();
  const isConnected = useConnection() === "connected";
  const navigation = useNavigation();
  const { routeDeepLink } = useDeepLinkHandle();
  const logEvent = useLogEvent<string>();

  const webViewRef = useRef<WebViewHandle>(null);
  const [page] = useState(() => createPageChannel(webViewRef));
  const backKey = usePageBackKey(page);
  const permit = usePagePermit();
  const header = useHeaderPlace(isConnected ? urlPath : undefined, isStoreAddress(urlPath));
  useVisitTracking(urlPath);
  useEffect(panWindow, []);

  // Another address or a lost connection replaces the web view. The old page must not keep its data and the back key.
  useEffect(() => {
    if (!isConnected || !urlPath) return;
    return () => {
      page.startLoad();
      backKey.release();
    };
  }, [page, backKey, urlPath, isConnected]);

  const user = useReactiveVar(userVar);
  const keyboardHeight = useReactiveVar(keyboardHeightVar);
  useEffect(() => {
    const pageData = user && getInitialPageData(urlPath, user, keyboardHeight);
    if (pageData) page.sendSecret(pageData);
  }, [page, urlPath, user, keyboardHeight]);

  const accessToken = user?.accessToken;
  useEffect(() => {
    if (accessToken) page.resendSecret();
  }, [page, accessToken]);

  /** The same rules as for messages, because a link to this app opens a screen or a sheet. */
  function mayOpenApps() {
    if (!navigation.isFocused()) return false;
    return isStoreOrPartnerPage(page.getAddress() ?? "") || (getVisibleLayers().length === 0 && permit.take());
  }

  return {
    urlPath,
    headerTitle,
    isConnected,
    header,
    webViewRef,
    handleTouch: permit.give,
    onShouldStartLoadWithRequest: (address: string) =>
      loadsInView(address) || (mayOpenApps() && onShouldStartLoadWithRequest(address, permit.give)),
    handleLoadStart: page.startLoad,
    handlePageState(state: PageState) {
      header.events.onState(state);
      if (!isStoreOrPartnerPage(state.address)) backKey.release();
    },
    handleCheckAuthPage(address: string) {
      header.events.onLoadEnd(address);
      page.endLoad(address);
      const pageData = getInitialPageData(urlPath, userVar(), keyboardHeightVar());
      if (pageData) page.sendSecret(pageData);
    },
    handleReceiveMessage: (message: PageMessage) =>
      receiveMessage(message, { urlPath, page, backKey, permit, navigation, routeDeepLink, logEvent }),
  };
}

/** The address is the route's path if the screen was opened through a tab's stack. */
function usePageAddress() {
  const params = useRouteParam("ScreenCommonWebView");
  const { path: routePath } = useRoute();
  return { urlPath: params?.path ?? routePath ?? "", headerTitle: params?.headerTitle ?? "" };
}

let openPages = 0;

/** On Android, the keyboard pushes the window up until the last open web page has closed. */
function panWindow() {
  openPages += 1;
  setWindowPanning(true);
  return () => {
    openPages -= 1;
    setWindowPanning(openPages > 0);
  };
}

const PAGES_THAT_CLEAR_ENTER_SPOT = ["landing/didirerud/registration", "landing/review", "invite"];

/** Logs an event or clears the enter spot for some pages. Uses the address with which the screen was opened. */
function useVisitTracking(address: string) {
  const [firstAddress] = useState(address);
  const logEvent = useLogEvent();

  useEffect(() => {
    if (firstAddress.includes("daily-check")) {
      logEvent({ event_id: EnumBrazeEventIds.ViewEventPage, mkt_name: "출석체크" });
    }
    return () => {
      if (PAGES_THAT_CLEAR_ENTER_SPOT.some((part) => firstAddress.includes(part))) clearEnterSpot();
    };
  }, [firstAddress, logEvent]);
}
