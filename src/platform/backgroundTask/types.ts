/** What Android's notice says while the work goes on. */
export interface BackgroundTaskOptions {
  taskName: string;
  taskTitle: string;
  taskDesc: string;
  taskIcon: { name: string; type: string };
}

export interface BackgroundTasks {
  /** Keeps the app alive, also behind others, until the work has ended. Where that is refused, the work goes on anyway. */
  keepAliveFor(work: Promise<unknown>, options: BackgroundTaskOptions): void;
}
