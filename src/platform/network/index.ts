import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import { useEffect, useState } from "react";
import type { Connection, Network } from "./types";

function connectionOf({ isConnected }: NetInfoState): Connection {
  if (isConnected === null) return "unknown";
  return isConnected ? "connected" : "disconnected";
}

const network: Network = {
  readConnection: async () => connectionOf(await NetInfo.fetch()),
  onConnection: (handler) => NetInfo.addEventListener((state) => handler(connectionOf(state))),
  useConnection() {
    const [connection, setConnection] = useState<Connection>("unknown");
    useEffect(() => onConnection(setConnection), []);
    return connection;
  },
};

export const { readConnection, onConnection, useConnection } = network;
