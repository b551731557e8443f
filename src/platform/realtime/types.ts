type Unsubscribe = () => void;

/** Values that the server changes and the app only reads. A missing value is undefined. */
export interface Realtime {
  readRealtimeValue(path: string): Promise<unknown>;
  /** Called with the current value first, then with every change. */
  onRealtimeValue(path: string, handler: (value: unknown) => void): Unsubscribe;
  /** Called when the value of an existing child changes. */
  onRealtimeChildChanged(path: string, handler: (value: unknown, key: string) => void): Unsubscribe;
}
