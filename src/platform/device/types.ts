/** Unknown values are an empty string, false or a negative number. */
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
  hasNotch(): boolean;
  hasDynamicIsland(): boolean;
  getModelName(): string;
  /** The version of the installed app. Script updates do not change it. */
  getInstalledVersion(): string;
  getBuildNumber(): string;
}
