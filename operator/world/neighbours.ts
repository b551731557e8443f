import type { PaymentAttempt } from "./payments";

export interface PushMessage {
  messageId?: string;
  notification?: { title?: string; body?: string };
  data: Record<string, string>;
}

export interface Push {
  message: PushMessage;
  /** Absent: as the push happens to find the app. A tap with no app running starts the next one. */
  arrival?: "foreground" | "background" | "tap";
  /** The push token of one device; absent: all of them. */
  device?: string;
}

/** What the shop itself asks of the services beside it. */
export interface Neighbours {
  realtime: { get(path: string): unknown; set(path: string, value: unknown): void };
  payments: Map<string, PaymentAttempt>;
  /** Tells how many apps it reached. */
  push(push: Push): number;
}
