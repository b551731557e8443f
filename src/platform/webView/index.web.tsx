import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { BRIDGE_SCRIPT, guardMoves, openWindow, runIn } from "./framedPage.web";
import type { WebViewProps, WebViews } from "./types";

/**
 * The page in a frame. A browser lets the app look only into pages of its own origin; others are reached by messages,
 * and some refuse to be framed.
 */
function BrowserWebView(props: WebViewProps) {
  const [reloads, setReloads] = useState(0);
  const { source } = props;
  const page = "uri" in source ? source.uri : source.html;
  return <PageFrame key={`${reloads} ${page}`} {...props} reload={() => setReloads(reloads + 1)} />;
}

function PageFrame({
  ref,
  source,
  style,
  loading,
  scriptOnLoad,
  onMessage,
  onLoadEnd,
  onState,
  shouldLoad,
  isScrollable = true,
  reload,
}: WebViewProps & { reload: () => void }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const history = useRef({ pages: 0, isGoingBack: false });
  const [hasLoaded, setHasLoaded] = useState(false);
  const firstAddress = "uri" in source ? new URL(source.uri, window.location.href).href : "about:srcdoc";
  const origin = useRef("uri" in source ? new URL(firstAddress).origin : window.location.origin);

  useImperativeHandle(ref, () => ({
    post: (text) => frame.current?.contentWindow?.postMessage(text, origin.current),
    runScript(script) {
      const page = frame.current && openWindow(frame.current);
      if (page) runIn(page, script);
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
      origin.current = senderOrigin;
      onMessage?.({ text: data, pageAddress: openWindow(frame.current)?.location.href ?? `${senderOrigin}/` });
    };
    window.addEventListener("message", receive);
    return () => window.removeEventListener("message", receive);
  }, [onMessage]);

  const finishLoad = () => {
    const page = frame.current && openWindow(frame.current);
    if (page) {
      origin.current = window.location.origin;
      runIn(page, BRIDGE_SCRIPT);
      if (scriptOnLoad) runIn(page, scriptOnLoad);
      if (shouldLoad) guardMoves(page, shouldLoad);
    }

    const { pages, isGoingBack } = history.current;
    history.current = { pages: pages + (isGoingBack ? -1 : 1), isGoingBack: false };
    // Where a link of a foreign page has led is hidden from the app.
    const address = page ? page.location.href : hasLoaded ? "" : firstAddress;
    setHasLoaded(true);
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
        allow="clipboard-write; fullscreen; payment"
        scrolling={isScrollable ? "auto" : "no"}
        style={{ border: "none", flex: 1, width: "100%" }}
        onLoad={finishLoad}
      />
      {!hasLoaded && loading && <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

const views: WebViews = { WebView: BrowserWebView };

export const { WebView } = views;
