import { readDeviceFacts } from "@/platform/device";
import type { DeviceFacts } from "@/platform/device/types";

export type DeviceInfoRecord = DeviceFacts & { isLocationEnabled: false };

/** Returns data about the phone. The app never requests its location. */
export async function getDeviceInfo(): Promise<DeviceInfoRecord> {
  return { ...(await readDeviceFacts()), isLocationEnabled: false };
}
