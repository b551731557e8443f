import { CombinedGraphQLErrors } from "@apollo/client";
import { randomizePause } from "@/api/recovery";
import { UnknownItem } from "@/features/selling/saving/draftRequests";

const MAX_RETRY_DELAY_MS = 30_000;
const RETRY_DELAYS_MS = [2_000, 5_000, 15_000, MAX_RETRY_DELAY_MS];

/** Network failures are always retried. A refusal by the server returns undefined after the last retry. */
function getRetryDelay(failures: number, error: unknown): number | undefined {
  const isRefusal = CombinedGraphQLErrors.is(error) || error instanceof UnknownItem;
  return RETRY_DELAYS_MS[failures] ?? (isRefusal ? undefined : MAX_RETRY_DELAY_MS);
}

/**
 * Calls `send`, which sends the current state, after every change. Only one call runs at a time: changes during a call
 * are sent by the next one. A failed call is retried after a delay.
 */
export function createResender(send: () => Promise<void>) {
  let hasNewChanges = false;
  let isStopped = false;
  let failures = 0;
  let running: Promise<boolean> | undefined;
  let retryTimer: ReturnType<typeof setTimeout> | undefined;

  async function run(): Promise<boolean> {
    try {
      while (hasNewChanges && !isStopped) {
        hasNewChanges = false;
        await send();
        failures = 0;
      }
      return true;
    } catch (error) {
      hasNewChanges = true;
      const delayMs = getRetryDelay(failures++, error);
      if (delayMs) retryTimer = setTimeout(start, randomizePause(delayMs));
      return false;
    } finally {
      running = undefined;
    }
  }

  async function start(): Promise<boolean> {
    clearTimeout(retryTimer);
    if (isStopped) return false;
    if (hasNewChanges) running ??= run();
    return running ?? true;
  }

  return {
    request() {
      hasNewChanges = true;
      void start();
    },
    /** Waits for the current call and retries a failed one. Resolves to true if the server has all changes. */
    async flush() {
      await running;
      return start();
    },
    hasUnsavedChanges: () => hasNewChanges || running !== undefined,
    stop() {
      isStopped = true;
    },
  };
}
