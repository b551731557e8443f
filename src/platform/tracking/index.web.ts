import type { Tracking, TrackingPermission } from "./types";

declare global {
  interface Navigator {
    globalPrivacyControl?: boolean;
  }
}

/** A browser asks nobody; its owner decides once for all pages. */
async function browserPermission(): Promise<TrackingPermission> {
  return navigator.globalPrivacyControl || navigator.doNotTrack === "1" ? "refused" : "granted";
}

const tracking: Tracking = {
  getTrackingPermission: browserPermission,
  requestTrackingPermission: browserPermission,
};

export const { getTrackingPermission, requestTrackingPermission } = tracking;
