import { doNothing } from "@/state/doNothing";

/** The last call of each queue. */
const lastCalls = new Map<string, Promise<unknown>>();

/** Calls `send` after all earlier calls of the same queue have settled. */
export function sendInOrder<Result>(queue: string, send: () => Promise<Result>): Promise<Result> {
  const sending = (lastCalls.get(queue) ?? Promise.resolve()).then(send);
  lastCalls.set(queue, sending.catch(doNothing));
  return sending;
}
