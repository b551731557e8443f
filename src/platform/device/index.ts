import { Platform } from "react-native";
import info from "react-native-device-info";
import type { Device } from "./types";

const device: Device = {
  async readDeviceFacts() {
    const power = await info.getPowerState();
    return {
      buildId: await info.getBuildId(),
      batteryLevel: await info.getBatteryLevel(),
      brand: info.getBrand(),
      buildNumber: info.getBuildNumber(),
      carrier: await info.getCarrier(),
      deviceId: info.getDeviceId(),
      deviceType: info.getDeviceType(),
      deviceName: await info.getDeviceName(),
      fontScale: await info.getFontScale(),
      installerPackageName: await info.getInstallerPackageName(),
      manufacturer: await info.getManufacturer(),
      powerStateBatteryLevel: power.batteryLevel ?? null,
      batteryState: power.batteryState ?? null,
      lowPowerMode: power.lowPowerMode ?? null,
      systemVersion: info.getSystemVersion(),
      uniqueId: await info.getUniqueId(),
      freeDiskStorage: await info.getFreeDiskStorage(),
      totalDiskCapacity: await info.getTotalDiskCapacity(),
      totalMemory: await info.getTotalMemory(),
      usedMemory: await info.getUsedMemory(),
      userAgent: await info.getUserAgent(),
      appVersion: info.getVersion(),
      hasNotch: info.hasNotch(),
      isEmulator: await info.isEmulator(),
      isLandscape: await info.isLandscape(),
      isHeadphonesConnected: await info.isHeadphonesConnected(),
      isPinOrFingerprintSet: await info.isPinOrFingerprintSet(),
      isTablet: info.isTablet(),
      os: Platform.OS === "ios" ? "ios" : "android",
    };
  },
  hasNotch: () => info.hasNotch(),
  hasDynamicIsland: () => info.hasDynamicIsland(),
  getModelName: () => info.getModel(),
  getInstalledVersion: () => info.getVersion(),
  getBuildNumber: () => info.getBuildNumber(),
};

export const { readDeviceFacts, hasNotch, hasDynamicIsland, getModelName, getInstalledVersion, getBuildNumber } =
  device;
