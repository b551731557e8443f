import { onConnection, readConnection } from "@/platform/network";
import type { Connection } from "@/platform/network/types";
import { pause } from "@/ui/timing/pause";

/**
 * What follows when code could not be fetched, which happens in browsers alone. Returning means "try again"; what is
 * thrown goes to the nearest `Contained`.
 */
export type Recovery = (error: unknown, whenAsked: Connection) => Promise<void>;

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

export const giveUp: Recovery = (error) => Promise.reject(error);

/** Without a network it waits for one. The failure stands if there was one at the asking, and still is. */
export const waitForNetwork: Recovery = async (error, whenAsked) => {
  if (whenAsked !== "disconnected" && (await readConnection()) === "connected") throw error;
  await connected();
};

/** For what a page can do without meanwhile. */
export const keepTrying: Recovery = (error, whenAsked) => waitForNetwork(error, whenAsked).catch(() => pause(PAUSE_MS));
