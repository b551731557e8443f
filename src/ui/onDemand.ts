import { type ComponentType, lazy } from "react";
import { onConnection, readConnection } from "@/platform/network";

function connected(): Promise<void> {
  return new Promise((resolve) => {
    const stop = onConnection((connection) => {
      if (connection !== "connected") return;
      stop();
      resolve();
    });
  });
}

/** A browser fetches code from the network: when there is none, it tries again as soon as it is back. */
async function loadWhenOnline<Code>(load: () => Promise<Code>): Promise<Code> {
  try {
    return await load();
  } catch (error) {
    if ((await readConnection()) === "connected") throw error;
    await connected();
    return loadWhenOnline(load);
  }
}

/** A component whose code is loaded when it is first drawn. Until then the nearest `Suspense` shows its stand-in. */
export function onDemand<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  return lazy(async () => ({ default: await loadWhenOnline(load) }));
}
