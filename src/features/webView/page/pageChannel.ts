import type { RefObject } from "react";
import { isStorePage } from "@/navigation/links/storeOrigin";
import { WEB_URL } from "@/navigation/links/webPages";
import type { WebViewHandle } from "@/platform/webView/types";

export type PageChannel = ReturnType<typeof createPageChannel>;

/** Sends messages to the page in a web view. */
export function createPageChannel(view: RefObject<Pick<WebViewHandle, "post" | "postTo"> | null>) {
  /** Undefined while a page is loading, because its origin is not known yet. */
  let loadedAddress: string | undefined;
  /** Creates the session data that the page has requested. */
  let createRequestedData: (() => object) | undefined;

  /** For session data: sends it only to a loaded page of the store. */
  function sendSecret(content: object) {
    if (loadedAddress && isStorePage(loadedAddress)) view.current?.postTo(WEB_URL, JSON.stringify(content));
  }

  return {
    /** Returns the address of the page, or undefined while one is loading. */
    getAddress: () => loadedAddress,
    send: (content: object) => view.current?.post(JSON.stringify(content)),
    /** Sends it only if the page has the origin of `address`. */
    sendTo: (address: string, content: object) => view.current?.postTo(address, JSON.stringify(content)),
    sendSecret,
    /** Sends the data now, and again after the load, because pages also request it while they are still loading. */
    sendSecretAfterLoad(content: () => object) {
      createRequestedData = content;
      sendSecret(content());
    },
    /** Sends the requested data again. Call it when the token has changed. */
    resendSecret() {
      if (createRequestedData) sendSecret(createRequestedData());
    },
    startLoad() {
      loadedAddress = undefined;
      createRequestedData = undefined;
    },
    endLoad(address: string) {
      loadedAddress = address;
      if (createRequestedData) sendSecret(createRequestedData());
    },
    /**
     * Call it with the sender of each message, because browsers do not tell the address of every page. A known address
     * stays, because the sender can be a frame inside the page.
     */
    updateAddress(address: string) {
      if (loadedAddress === "") loadedAddress = address;
    },
  };
}
