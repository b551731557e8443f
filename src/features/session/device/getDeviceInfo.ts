import { readDeviceFacts } from "@/platform/device";
import type { DeviceFacts } from "@/platform/device/types";

export type DeviceInfoRecord = DeviceFacts & { isLocationEnabled: false };

/** What is known of the phone. Where it is, is never asked. */
export async function getDeviceInfo(): Promise<DeviceInfoRecord> {
  return { ...(await readDeviceFacts()), isLocationEnabled: false };
}
