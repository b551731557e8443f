import { doNothing } from "@/state/doNothing";
import { rememberUser } from "@/state/user/session";

/** The last task of each queue. */
const lastTasks = new Map<string, Promise<unknown>>();

/** Runs the task after all earlier ones of the same queue have settled. */
export function runInOrder<Result>(queue: string, task: () => Promise<Result>): Promise<Result> {
  const running = (lastTasks.get(queue) ?? Promise.resolve()).then(task);
  lastTasks.set(queue, running.catch(doNothing));
  return running;
}

/**
 * Sends a change of the signed-in user after all earlier ones of the same queue. Sends nothing and resolves to false if
 * the user has signed out before.
 */
export function sendInOrder<Result>(queue: string, send: () => Promise<Result>): Promise<Result | false> {
  const isSameUser = rememberUser();
  return runInOrder(queue, async () => isSameUser() && send());
}
