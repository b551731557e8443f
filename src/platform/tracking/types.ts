export type TrackingPermission = "undecided" | "granted" | "refused";

export interface Tracking {
  getTrackingPermission(): Promise<TrackingPermission>;
  /** Shows the system's dialog only while the permission is "undecided". */
  requestTrackingPermission(): Promise<TrackingPermission>;
}
