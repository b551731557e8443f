import { randomUUID } from "node:crypto";
import type { Device } from "./device";
import { EventEmitter, SharedObject } from "./expoClasses";
import { fetchModule } from "./network";
import { GRANTED, photoModules } from "./photos";

/** Scripts ask for these to learn whether they are there. */
const ABSENT = ["ExpoGo", "ExpoCrypto", "ExpoRandom", "NativeModulesProxy", "ExpoDevLauncher", "ExpoObserve"];

/** One of an old version of the app, and those of the SDKs for pushes and uploads. */
const CHANNELS = [
  "old-orders",
  "fcm_fallback_notification_channel",
  "com_appboy_default_notification_channel",
  "RN_BACKGROUND_ACTIONS_CHANNEL",
];

/** What Expo's native part puts into the runtime as `expo`. */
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
    ExpoImage: { Image: SharedObject, ViewPrototypes: {}, prefetch: device.answering(true) },
    ExpoClipboard: { setStringAsync: device.answering(true), getStringAsync: device.answering("") },
    ExpoTrackingTransparency: {
      getPermissionsAsync: device.answering(GRANTED),
      requestPermissionsAsync: device.answering(GRANTED),
    },
    ExpoNotificationChannelManager: {
      getNotificationChannelsAsync: device.answering(CHANNELS.map((id) => ({ id, name: id }))),
    },
    ExpoNotificationPresenter: { getPresentedNotificationsAsync: device.answering([]) },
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
      directEventTypes: { topLoad: { registrationName: "onLoad" } },
    }),
    modules: new Proxy(
      {},
      { get: (_, name) => (typeof name === "string" && !ABSENT.includes(name) ? moduleOf(name) : undefined) },
    ),
  };
}
