import Constants from "expo-constants";
import { buildSettings } from "@/config/appConfig";
import { openStore } from "../storage";
import type { Device } from "./types";
import { describeUserAgent } from "./userAgent";

interface Battery {
  level: number;
  charging: boolean;
}

declare global {
  interface Navigator {
    getBattery?(): Promise<Battery>;
    /** GiB, rounded down. */
    deviceMemory?: number;
  }
  interface Performance {
    memory?: { usedJSHeapSize: number };
  }
}

/** Describes the browser as if it were the phone. Each browser counts as a device of its own. */
const device: Device = {
  async readDeviceFacts() {
    const { userAgent } = navigator;
    const browser = describeUserAgent(userAgent);
    const battery = await navigator.getBattery?.();
    const { quota = -1, usage = 0 } = (await navigator.storage?.estimate()) ?? {};
    return {
      buildId: browser.browserVersion,
      batteryLevel: battery?.level ?? -1,
      brand: browser.browserName,
      buildNumber: getBuildNumber(),
      carrier: "",
      deviceId: browser.model,
      deviceType: browser.isTablet ? "Tablet" : "Handset",
      deviceName: browser.model,
      fontScale: Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16,
      installerPackageName: "",
      manufacturer: browser.browserName,
      powerStateBatteryLevel: battery?.level ?? null,
      batteryState: battery ? batteryStateOf(battery) : null,
      lowPowerMode: null,
      systemVersion: browser.systemVersion,
      uniqueId: readOrCreateDeviceId(),
      freeDiskStorage: quota - usage,
      totalDiskCapacity: quota,
      totalMemory: (navigator.deviceMemory ?? -1) * 2 ** 30,
      usedMemory: performance.memory?.usedJSHeapSize ?? -1,
      userAgent,
      appVersion: getInstalledVersion(),
      hasNotch: hasNotch(),
      isEmulator: false,
      isLandscape: matchMedia("(orientation: landscape)").matches,
      isHeadphonesConnected: false,
      isPinOrFingerprintSet: false,
      isTablet: browser.isTablet,
      os: browser.os,
    };
  },
  // Browsers never draw a page under either of them.
  hasNotch: () => false,
  hasDynamicIsland: () => false,
  getModelName: () => describeUserAgent(navigator.userAgent).model,
  getInstalledVersion: () => Constants.expoConfig?.version ?? "",
  getBuildNumber: () => buildSettings.buildNumber,
};

const batteryStateOf = ({ charging }: Battery) => (charging ? "charging" : "unplugged");

function readOrCreateDeviceId(): string {
  const store = openStore({ id: "device" });
  const storedId = store.getString("uniqueId");
  if (storedId) return storedId;
  const bytes = crypto.getRandomValues(new Uint8Array(8));
  const newId = Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
  store.set("uniqueId", newId);
  return newId;
}

export const { readDeviceFacts, hasNotch, hasDynamicIsland, getModelName, getInstalledVersion, getBuildNumber } =
  device;
