import { useReactiveVar } from "@apollo/client/react";
import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { clearEnterSpot } from "@/analytics/homeEnterSpot";
import { useLogEvent } from "@/analytics/useLogEvent";
import { receiveMessage } from "@/features/webView/bridge/commonBridge";
import { useHeaderPlace } from "@/features/webView/page/HeadedPage";
import { loadPush } from "@/features/webView/page/loadPush";
import { createPageChannel } from "@/features/webView/page/pageChannel";
import { usePageBackKey } from "@/features/webView/page/usePageBackKey";
import { isOperatorPage, isStoreAddress } from "@/navigation/links/storeOrigin";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { setWindowPanning } from "@/platform/keyboard";
import { useConnection } from "@/platform/network";
import type { PageMessage, PageState, WebViewHandle } from "@/platform/webView/types";
import { useRouteParam } from "@/routes/useRouteParam";
import { userVar } from "@/state/person/session";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";

export function useWebView() {
  const { urlPath, headerTitle } = usePageAddress();
  const isConnected = useConnection() === "connected";
  const navigation = useNavigation();
  const { routeDeepLink } = useDeepLinkHandle();
  const logEvent = useLogEvent<string>();

  const webViewRef = useRef<WebViewHandle>(null);
  const [page] = useState(() => createPageChannel(webViewRef));
  const backKey = usePageBackKey(page);
  const header = useHeaderPlace(isConnected ? urlPath : undefined, isStoreAddress(urlPath));
  useVisit(urlPath);
  useEffect(panWindow, []);

  // The web view is built anew for another address and after a lost connection; what its page claimed ends with it.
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
    const push = user && loadPush(urlPath, user, keyboardHeight);
    if (push) page.confide(push);
  }, [page, urlPath, user, keyboardHeight]);

  const accessToken = user?.accessToken;
  useEffect(() => {
    if (accessToken) page.renewConfided();
  }, [page, accessToken]);

  return {
    urlPath,
    headerTitle,
    isConnected,
    header,
    webViewRef,
    handleLoadStart: page.startLoad,
    handlePageState(state: PageState) {
      header.events.onState(state);
      if (!isOperatorPage(state.address)) backKey.release();
    },
    handleCheckAuthPage(address: string) {
      header.events.onLoadEnd(address);
      page.endLoad(address);
      const push = loadPush(urlPath, userVar(), keyboardHeightVar());
      if (push) page.confide(push);
    },
    handleReceiveMessage: (message: PageMessage) =>
      receiveMessage(message, { urlPath, page, backKey, navigation, routeDeepLink, logEvent }),
  };
}

/** A tab's stack that is asked for this screen hands the address over as the route's own path. */
function usePageAddress() {
  const params = useRouteParam("ScreenCommonWebView");
  const { path: routePath } = useRoute();
  return { urlPath: params?.path ?? routePath ?? "", headerTitle: params?.headerTitle ?? "" };
}

let openPages = 0;

/** Pages open over each other: the window pans for the keyboard until the last has left. */
function panWindow() {
  openPages += 1;
  setWindowPanning(true);
  return () => {
    openPages -= 1;
    setWindowPanning(openPages > 0);
  };
}

const ENDS_ENTRY_FROM_HOME = ["landing/didirerud/registration", "landing/review", "invite"];

/** What begins and ends with the screen, by the address with which it opened. */
function useVisit(address: string) {
  const [openedWith] = useState(address);
  const logEvent = useLogEvent();

  useEffect(() => {
    if (openedWith.includes("daily-check")) {
      logEvent({ event_id: EnumBrazeEventIds.ViewEventPage, mkt_name: "출석체크" });
    }
    return () => {
      if (ENDS_ENTRY_FROM_HOME.some((part) => openedWith.includes(part))) clearEnterSpot();
    };
  }, [openedWith, logEvent]);
}
