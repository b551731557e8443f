import { CombinedGraphQLErrors } from "@apollo/client";
import { UnknownItem } from "@/features/selling/saving/draftRequests";

const LONGEST_PAUSE = 30_000;
const PAUSES = [2_000, 5_000, 15_000, LONGEST_PAUSE];

/** A network may come back at any time. A server that has said no so often will not change its mind. */
function pauseAfter(failures: number, error: unknown): number | undefined {
  const isRefusal = CombinedGraphQLErrors.is(error) || error instanceof UnknownItem;
  return PAUSES[failures] ?? (isRefusal ? undefined : LONGEST_PAUSE);
}

/**
 * Keeps the server up with something that changes. `send` brings it the present state, and never runs twice at once:
 * whatever changes meanwhile goes with the next run. A failed run is repeated after a pause.
 */
export function createResender(send: () => Promise<void>) {
  let isDue = false;
  let isStopped = false;
  let failures = 0;
  let running: Promise<boolean> | undefined;
  let pause: ReturnType<typeof setTimeout> | undefined;

  async function run(): Promise<boolean> {
    try {
      while (isDue && !isStopped) {
        isDue = false;
        await send();
        failures = 0;
      }
      return true;
    } catch (error) {
      isDue = true;
      const pauseMs = pauseAfter(failures++, error);
      if (pauseMs) pause = setTimeout(start, pauseMs);
      return false;
    } finally {
      running = undefined;
    }
  }

  async function start(): Promise<boolean> {
    clearTimeout(pause);
    if (isStopped) return false;
    if (isDue) running ??= run();
    return running ?? true;
  }

  return {
    request() {
      isDue = true;
      void start();
    },
    /** Waits for the run that is under way, and repeats a failed one. True when the server has everything. */
    async flush() {
      await running;
      return start();
    },
    isBehind: () => isDue || running !== undefined,
    stop() {
      isStopped = true;
    },
  };
}
