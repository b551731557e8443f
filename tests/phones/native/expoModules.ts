import { randomUUID } from "node:crypto";
import type { Device } from "./device";
import { EventEmitter, SharedObject } from "./expoClasses";
import { fetchModule } from "./network";
import { GRANTED, photoModules } from "./photos";

/** Modules that must not exist, because libraries check for them. */
const ABSENT = ["ExpoGo", "ExpoCrypto", "ExpoRandom", "NativeModulesProxy", "ExpoDevLauncher", "ExpoObserve"];

/** One channel of an old app version, and the channels of the SDKs for pushes and uploads. */
const CHANNELS = [
  "old-orders",
  "fcm_fallback_notification_channel",
  "com_appboy_default_notification_channel",
  "RN_BACKGROUND_ACTIONS_CHANNEL",
];

/** A notification in the tray. */
const DELIVERED = { request: { identifier: "delivered", content: {}, trigger: null } };

/** Simulates the global object `expo` of Expo's native code. */
export function expoGlobal(device: Device) {
  const members: Record<string, object> = {
    ExponentConstants: { manifest: JSON.stringify(device.config), executionEnvironment: "bare" },
    ExpoUpdates: {
      isEnabled: false,
      manifest: undefined,
      manifestString: undefined,
      commitTime: undefined,
      updateId: undefined,
      localAssets: {},
      initialContext: { sequenceNumber: 0 },
    },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoAsset: { downloadAsync: async (uri: string) => uri },
    ExpoImage: { Image: SharedObject, ViewPrototypes: {}, prefetch: device.resolvesTo(true) },
    ExpoClipboard: { setStringAsync: device.resolvesTo(true), getStringAsync: device.resolvesTo("") },
    ExpoTrackingTransparency: {
      getPermissionsAsync: device.resolvesTo(GRANTED),
      requestPermissionsAsync: device.resolvesTo(GRANTED),
    },
    ExpoNotificationChannelManager: {
      getNotificationChannelsAsync: device.resolvesTo(CHANNELS.map((id) => ({ id, name: id }))),
    },
    ExpoNotificationPresenter: { getPresentedNotificationsAsync: device.resolvesTo([DELIVERED]) },
    ExpoIntentLauncher: { startActivity: device.opensLinks("ExpoIntentLauncher", "startActivity") },
    ExpoFetchModule: fetchModule(device),
    ...photoModules(device).expo,
  };

  const made = new Map<string, object>();
  const moduleOf = (name: string) => {
    const module = made.get(name) ?? device.module(name, { addListener: () => ({ remove() {} }), ...members[name] });
    made.set(name, module);
    return module;
  };

  return {
    EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    NativeModule: EventEmitter,
    uuidv4: randomUUID,
    getViewConfig: () => ({
      validAttributes: { source: true },
      directEventTypes: { topLoad: { registrationName: "onLoad" }, topError: { registrationName: "onError" } },
    }),
    modules: new Proxy(
      {},
      { get: (_, name) => (typeof name === "string" && !ABSENT.includes(name) ? moduleOf(name) : undefined) },
    ),
  };
}
