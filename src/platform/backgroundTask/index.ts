import BackgroundService from "react-native-background-actions";
import type { BackgroundTasks } from "./types";

/** Android runs one service for all work. It stops when `pendingWork` is empty. */
const pendingWork: Promise<unknown>[] = [];
let isRunning = false;

async function waitForAllWork() {
  while (pendingWork.length > 0) await Promise.allSettled(pendingWork.splice(0));
  isRunning = false;
}

const tasks: BackgroundTasks = {
  keepAliveFor(work, options) {
    pendingWork.push(work);
    if (isRunning) return;
    isRunning = true;
    BackgroundService.start(waitForAllWork, { ...options, foregroundServiceType: ["dataSync"] }).catch(waitForAllWork);
  },
};

export const { keepAliveFor } = tasks;
