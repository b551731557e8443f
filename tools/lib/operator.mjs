import { setTimeout as pause } from "node:timers/promises";
import { start } from "./processes.mjs";

/** Starts a local operator and waits until it answers. Fails with what it printed when it ends before. */
export async function startOperator(port, ...options) {
  const address = `http://localhost:${port}`;
  const operator = start([process.execPath, "--import", "tsx", "operator/main.ts", "--port", String(port), ...options]);
  let ended = false;
  operator.ended.then(() => {
    ended = true;
  });
  while (!ended) {
    const answer = await fetch(`${address}/operator`).catch(() => undefined);
    if (answer) return { ...operator, address };
    await pause(50);
  }
  throw new Error(`The local operator did not start.\n${operator.output()}`);
}
