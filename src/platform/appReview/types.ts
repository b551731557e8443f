export interface AppReview {
  canAskForReview(): Promise<boolean>;
  /** The store decides whether its dialog appears, and does not tell. */
  askForReview(): Promise<void>;
}
