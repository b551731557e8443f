import {
  getTrackingPermissionsAsync,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from "expo-tracking-transparency";
import type { Tracking, TrackingPermission } from "./types";

const permissions: Record<PermissionResponse["status"], TrackingPermission> = {
  undetermined: "undecided",
  granted: "granted",
  denied: "refused",
};

const tracking: Tracking = {
  getTrackingPermission: async () => permissions[(await getTrackingPermissionsAsync()).status],
  requestTrackingPermission: async () => permissions[(await requestTrackingPermissionsAsync()).status],
};

export const { getTrackingPermission, requestTrackingPermission } = tracking;
