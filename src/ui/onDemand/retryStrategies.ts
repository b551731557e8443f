import { onConnection, readConnection } from "@/platform/network";
import type { Connection } from "@/platform/network/types";
import { pause } from "@/ui/timing/pause";

/**
 * Handles a failed download of code, which only happens in browsers. If it resolves, the download is retried. If it
 * rejects, the nearest error boundary gets the error.
 */
export type RetryStrategy = (error: unknown, connectionBefore: Connection) => Promise<void>;

const PAUSE_MS = 3000;

function connected(): Promise<void> {
  return new Promise((resolve) => {
    const stop = onConnection((connection) => {
      if (connection !== "connected") return;
      stop();
      resolve();
    });
  });
}

export const doNotRetry: RetryStrategy = (error) => Promise.reject(error);

/** Retries when the device is online again. Rejects if it was online before and after the failure. */
export const retryWhenOnline: RetryStrategy = async (error, connectionBefore) => {
  if (connectionBefore !== "disconnected" && (await readConnection()) === "connected") throw error;
  await connected();
};

/** Retries until it succeeds. For parts that a page does not need immediately. */
export const retryForever: RetryStrategy = (error, connectionBefore) =>
  retryWhenOnline(error, connectionBefore).catch(() => pause(PAUSE_MS));
