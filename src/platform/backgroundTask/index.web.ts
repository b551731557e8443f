import type { BackgroundTasks } from "./types";

const tasks: BackgroundTasks = {
  // A page keeps running in the background. Only closing it stops the work, so the browser asks before that.
  keepAliveFor(work) {
    const askBeforeClosing = (leaving: BeforeUnloadEvent) => leaving.preventDefault();
    const release = () => window.removeEventListener("beforeunload", askBeforeClosing);
    window.addEventListener("beforeunload", askBeforeClosing);
    work.then(release, release);
  },
};

export const { keepAliveFor } = tasks;
