/** "unknown" until the system has answered for the first time. */
export type Connection = "connected" | "disconnected" | "unknown";

export interface Network {
  readConnection(): Promise<Connection>;
  /** Called with the current state soon after subscribing, then with every change. */
  onConnection(handler: (connection: Connection) => void): () => void;
  useConnection(): Connection;
}
