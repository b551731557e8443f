import type { BackgroundTasks } from "./types";

const tasks: BackgroundTasks = {
  // A page goes on behind others by itself. Only closing it ends the work, so the browser asks first.
  keepAliveFor(work) {
    const askFirst = (leaving: BeforeUnloadEvent) => leaving.preventDefault();
    const release = () => window.removeEventListener("beforeunload", askFirst);
    window.addEventListener("beforeunload", askFirst);
    work.then(release, release);
  },
};

export const { keepAliveFor } = tasks;
