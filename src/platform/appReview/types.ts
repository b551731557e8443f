export interface AppReview {
  canAskForReview(): Promise<boolean>;
  /** The store decides whether its dialog appears. The app cannot find out. */
  askForReview(): Promise<void>;
}
