import { setTimeout as pause } from "node:timers/promises";
import { start } from "./processes.mjs";

/** The operator chooses a free port itself. A port chosen before its start could be taken by another process. */
export const ANY_PORT = 0;

/** Starts a local operator, and waits until it prints its address. Rejects with its output if it ends before that. */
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
