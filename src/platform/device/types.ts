/** What a system does not tell is an empty text, false or a negative number. */
export interface DeviceFacts {
  buildId: string;
  batteryLevel: number;
  brand: string;
  buildNumber: string;
  carrier: string;
  deviceId: string;
  deviceType: string;
  deviceName: string;
  fontScale: number;
  installerPackageName: string;
  manufacturer: string;
  powerStateBatteryLevel: number | null;
  batteryState: string | null;
  lowPowerMode: boolean | null;
  systemVersion: string;
  uniqueId: string;
  freeDiskStorage: number;
  totalDiskCapacity: number;
  totalMemory: number;
  usedMemory: number;
  userAgent: string;
  appVersion: string;
  hasNotch: boolean;
  isEmulator: boolean;
  isLandscape: boolean;
  isHeadphonesConnected: boolean;
  isPinOrFingerprintSet: boolean;
  isTablet: boolean;
  os: "android" | "ios";
}

export interface Device {
  readDeviceFacts(): Promise<DeviceFacts>;
  /** The rest is known at once, for layouts. */
  hasNotch(): boolean;
  hasDynamicIsland(): boolean;
  getModelName(): string;
  /** The version of the installed app, whatever script it has fetched since. */
  getInstalledVersion(): string;
  getBuildNumber(): string;
}
