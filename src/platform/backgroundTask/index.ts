import BackgroundService from "react-native-background-actions";
import type { BackgroundTasks } from "./types";

/** There is one service for all work: it stops when the last has ended. */
const waiting: Promise<unknown>[] = [];
let isServing = false;

async function untilAllHaveEnded() {
  while (waiting.length > 0) await Promise.allSettled(waiting.splice(0));
  isServing = false;
}

const tasks: BackgroundTasks = {
  keepAliveFor(work, options) {
    waiting.push(work);
    if (isServing) return;
    isServing = true;
    BackgroundService.start(untilAllHaveEnded, { ...options, foregroundServiceType: ["dataSync"] }).catch(
      untilAllHaveEnded,
    );
  },
};

export const { keepAliveFor } = tasks;
