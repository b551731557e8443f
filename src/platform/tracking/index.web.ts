import type { Tracking, TrackingPermission } from "./types";

declare global {
  interface Navigator {
    globalPrivacyControl?: boolean;
  }
}

/** Reads the browser's global setting, because browsers have no permission dialog for tracking. */
async function browserPermission(): Promise<TrackingPermission> {
  return navigator.globalPrivacyControl || navigator.doNotTrack === "1" ? "refused" : "granted";
}

const tracking: Tracking = {
  getTrackingPermission: browserPermission,
  requestTrackingPermission: browserPermission,
};

export const { getTrackingPermission, requestTrackingPermission } = tracking;
