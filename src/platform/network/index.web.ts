import { useSyncExternalStore } from "react";
import type { Connection, Network } from "./types";

const present = (): Connection => (navigator.onLine ? "connected" : "disconnected");

function onChange(handler: () => void) {
  window.addEventListener("online", handler);
  window.addEventListener("offline", handler);
  return () => {
    window.removeEventListener("online", handler);
    window.removeEventListener("offline", handler);
  };
}

const network: Network = {
  readConnection: async () => present(),
  onConnection(handler) {
    const first = setTimeout(() => handler(present()));
    const stop = onChange(() => handler(present()));
    return () => {
      clearTimeout(first);
      stop();
    };
  },
  useConnection: () => useSyncExternalStore(onChange, present),
};

export const { readConnection, onConnection, useConnection } = network;
