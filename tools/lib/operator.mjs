import { setTimeout as pause } from "node:timers/promises";
import { start } from "./processes.mjs";

/** The operator takes a free port itself: one found for it beforehand might be another's by the time it has started. */
export const ANY_PORT = 0;

/** Starts a local operator and waits until it says where it answers. Fails with what it printed when it ends before. */
export async function startOperator(port, ...options) {
  const operator = start([process.execPath, "--import", "tsx", "operator/main.ts", "--port", String(port), ...options]);
  let ended = false;
  operator.ended.then(() => {
    ended = true;
  });
  while (!ended) {
    const address = /answers at (\S+)/.exec(operator.output())?.[1];
    if (address) return { ...operator, address };
    await pause(50);
  }
  throw new Error(`The local operator did not start.\n${operator.output()}`);
}
