import type { RefObject } from "react";
import { isStorePage } from "@/navigation/links/storeOrigin";
import { WEB_URL } from "@/navigation/links/webPages";
import type { WebViewHandle } from "@/platform/webView/types";

export type PageChannel = ReturnType<typeof createPageChannel>;

/** The way from the app to whatever page a web view shows. */
export function createPageChannel(view: RefObject<Pick<WebViewHandle, "post" | "postTo"> | null>) {
  /** Absent while a page is loading: nobody knows yet whose it will be. */
  let loadedAddress: string | undefined;
  /** What the page has asked to be told of the session. */
  let asked: (() => object) | undefined;

  /** For texts that carry the session: the store's own page gets them, once it has loaded, and no other. */
  function confide(content: object) {
    if (loadedAddress && isStorePage(loadedAddress)) view.current?.postTo(WEB_URL, JSON.stringify(content));
  }

  return {
    tell: (content: object) => view.current?.post(JSON.stringify(content)),
    confide,
    /** Pages ask for the session while they are still loading; they get it, as it then is, at the end. */
    confideOnceLoaded(content: () => object) {
      asked = content;
      confide(content());
    },
    /** For a new token: a page that has asked for the old one still holds it. */
    renewConfided() {
      if (asked) confide(asked());
    },
    startLoad() {
      loadedAddress = undefined;
      asked = undefined;
    },
    endLoad(address: string) {
      loadedAddress = address;
      if (asked) confide(asked());
    },
    /** A message tells where the page is now, also after a move that came without a load. */
    hearFrom(address: string) {
      if (loadedAddress !== undefined) loadedAddress = address;
    },
  };
}
