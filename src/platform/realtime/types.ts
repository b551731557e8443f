type Unsubscribe = () => void;

/** Values that the server changes and the app only reads; an absent one is undefined. */
export interface Realtime {
  readRealtimeValue(path: string): Promise<unknown>;
  /** The first call brings the current value. */
  onRealtimeValue(path: string, handler: (value: unknown) => void): Unsubscribe;
  /** A child that was there before got another value. */
  onRealtimeChildChanged(path: string, handler: (value: unknown, key: string) => void): Unsubscribe;
}
