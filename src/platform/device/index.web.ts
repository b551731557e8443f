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

/** The browser stands for the phone; two browsers of one person are two phones. */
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
      batteryState: battery ? (battery.charging ? "charging" : "unplugged") : null,
      lowPowerMode: null,
      systemVersion: browser.systemVersion,
      uniqueId: ownId(),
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
  // Browsers keep a page clear of both.
  hasNotch: () => false,
  hasDynamicIsland: () => false,
  getModelName: () => describeUserAgent(navigator.userAgent).model,
  getInstalledVersion: () => Constants.expoConfig?.version ?? "",
  getBuildNumber: () => buildSettings.buildNumber,
};

function ownId(): string {
  const store = openStore({ id: "device" });
  const known = store.getString("uniqueId");
  if (known) return known;
  const bytes = crypto.getRandomValues(new Uint8Array(8));
  const made = Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
  store.set("uniqueId", made);
  return made;
}

export const { readDeviceFacts, hasNotch, hasDynamicIsland, getModelName, getInstalledVersion, getBuildNumber } =
  device;
