/** The notification that Android shows during the work. */
export interface BackgroundTaskOptions {
  taskName: string;
  taskTitle: string;
  taskDesc: string;
  taskIcon: { name: string; type: string };
}

export interface BackgroundTasks {
  /**
   * Keeps the app running in the background until the work has ended. If the system refuses, the work still continues.
   */
  keepAliveFor(work: Promise<unknown>, options: BackgroundTaskOptions): void;
}
