export type TrackingPermission = "undecided" | "granted" | "refused";

export interface Tracking {
  getTrackingPermission(): Promise<TrackingPermission>;
  /** Asks only while undecided. */
  requestTrackingPermission(): Promise<TrackingPermission>;
}
