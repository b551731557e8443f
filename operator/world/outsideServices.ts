import type { PaymentAttempt } from "./payments";

export interface PushMessage {
  messageId?: string;
  notification?: { title?: string; body?: string };
  data: Record<string, string>;
}

export interface Push {
  message: PushMessage;
  /** Absent: depends on whether the app is open. A tap starts the app if it is not running. */
  arrival?: "foreground" | "background" | "tap";
  /** The push token of one device. Absent: all devices. */
  device?: string;
}

/** The outside services that the shop's server uses. */
export interface OutsideServices {
  realtime: { get(path: string): unknown; set(path: string, value: unknown): void };
  payments: Map<string, PaymentAttempt>;
  /** Returns the number of apps reached. */
  push(push: Push): number;
}
