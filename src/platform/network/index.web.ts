/*
 * Reports whether the browser is online, from `navigator.onLine` and the window's "online" and
 * "offline" events. The hook and the callback subscription share one subscribe function, and each
 * notification reads the state afresh.
 */
import { useSyncExternalStore } from "react";
import type { Connection, Network } from "./types";

const readConnectionNow = (): Connection => (navigator.onLine ? "connected" : "disconnected");

function onChange(handler: () => void) {
  window.addEventListener("online", handler);
  window.addEventListener("offline", handler);
  return () => {
    window.removeEventListener("online", handler);
    window.removeEventListener("offline", handler);
  };
}

const network: Network = {
  readConnection: async () => readConnectionNow(),
  onConnection(handler) {
    // The timer delivers the first state after `onConnection` has returned, so the caller already
    // holds the function that cancels it.
    const first = setTimeout(() => handler(readConnectionNow()));
    const stop = onChange(() => handler(readConnectionNow()));
    return () => {
      clearTimeout(first);
      stop();
    };
  },
  useConnection: () => useSyncExternalStore(onChange, readConnectionNow),
};

export const { readConnection, onConnection, useConnection } = network;
