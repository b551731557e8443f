import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { BRIDGE_SCRIPT, getPageWindow, guardNavigation, hasLoadFailed, runScriptIn } from "./framedPage.web";
import { allowedSource, originOf } from "./origin";
import type { WebViewProps, WebViews } from "./types";

/** Without "allow-top-navigation", because no page may replace the app. */
const BASE_SANDBOX = "allow-scripts allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox";
/** Only for pages with an address. A page given as HTML would share the app's origin and its storage. */
const SITE_SANDBOX = `${BASE_SANDBOX} allow-same-origin`;

/**
 * Shows the page in an iframe. The app can access only pages of its own origin, and exchanges messages with others.
 * Some sites do not allow iframes.
 */
function BrowserWebView(props: WebViewProps) {
  const [reloads, setReloads] = useState(0);
  const source = allowedSource(props.source);
  const page = "uri" in source ? source.uri : source.html;
  return <PageFrame key={`${reloads} ${page}`} {...props} source={source} reload={() => setReloads(reloads + 1)} />;
}

function PageFrame({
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
  isScrollable = true,
  reload,
}: WebViewProps & { reload: () => void }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const history = useRef({ pages: 0, isGoingBack: false });
  const [hasLoaded, setHasLoaded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const firstAddress = "uri" in source ? new URL(source.uri, window.location.href).href : "about:srcdoc";

  useImperativeHandle(ref, () => ({
    post: (text) => frame.current?.contentWindow?.postMessage(text, "*"),
    postTo(address, text) {
      const origin = originOf(address);
      if (origin) frame.current?.contentWindow?.postMessage(text, origin);
    },
    runScript(script) {
      const page = frame.current && getPageWindow(frame.current);
      if (page) runScriptIn(page, script);
    },
    goBack() {
      if (history.current.pages < 2) return;
      history.current.isGoingBack = true;
      window.history.back();
    },
    reload,
  }));

  useEffect(() => {
    const receive = ({ source: sender, data, origin: senderOrigin }: MessageEvent) => {
      if (!frame.current || sender !== frame.current.contentWindow || typeof data !== "string") return;
      // The frame may already show another page than the one that sent the message.
      const page = senderOrigin === window.location.origin ? getPageWindow(frame.current) : undefined;
      onMessage?.({ text: data, pageAddress: page?.location.href ?? `${senderOrigin}/` });
    };
    window.addEventListener("message", receive);
    return () => window.removeEventListener("message", receive);
  }, [onMessage]);

  useEffect(() => {
    // A touch inside a frame is invisible to the app, but it moves the focus there.
    const checkFocus = () => {
      if (frame.current && document.activeElement === frame.current) onTouch?.();
    };
    window.addEventListener("blur", checkFocus);
    return () => window.removeEventListener("blur", checkFocus);
  }, [onTouch]);

  const finishLoad = async () => {
    const page = frame.current && getPageWindow(frame.current);
    if (!page && !hasLoaded && "uri" in source && (await hasLoadFailed(firstAddress))) {
      setHasFailed(true);
      onLoadEnd?.(firstAddress);
      return;
    }
    if (page) {
      page.addEventListener("pagehide", () => onLoadStart?.());
      runScriptIn(page, BRIDGE_SCRIPT);
      if (scriptOnLoad) runScriptIn(page, scriptOnLoad);
      if (shouldLoad) guardNavigation(page, shouldLoad);
    }

    const { pages, isGoingBack } = history.current;
    history.current = { pages: pages + (isGoingBack ? -1 : 1), isGoingBack: false };
    // For pages of other origins, the app knows only the first address.
    const foreignAddress = hasLoaded ? "" : firstAddress;
    const address = page ? page.location.href : foreignAddress;
    setHasLoaded(true);
    onLoad?.();
    onLoadEnd?.(address);
    onState?.({
      address,
      title: page ? page.document.title : "",
      isLoading: false,
      canGoBack: history.current.pages > 1,
    });
  };

  return (
    <View style={[styles.fill, style]}>
      <iframe
        ref={frame}
        title="웹 페이지"
        src={"uri" in source ? source.uri : undefined}
        srcDoc={"html" in source ? `<script>${BRIDGE_SCRIPT}</script>${source.html}` : undefined}
        sandbox={"uri" in source ? SITE_SANDBOX : BASE_SANDBOX}
        allow="clipboard-write; fullscreen; payment"
        scrolling={isScrollable ? "auto" : "no"}
        style={{ border: "none", flex: 1, width: "100%" }}
        onLoad={finishLoad}
      />
      {!hasLoaded && !hasFailed && loading && <View style={StyleSheet.absoluteFill}>{loading}</View>}
      {hasFailed && failure?.(reload)}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

const views: WebViews = { WebView: BrowserWebView };

export const { WebView } = views;
