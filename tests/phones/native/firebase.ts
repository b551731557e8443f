import { readFileSync } from "node:fs";
import type { Device } from "./device";

/** What the native projects are given with default settings. */
export const DATABASE_URL = "https://vesk-local.firebaseio.com";

const methodLists = new Map<string, string[]>();

/** The library copies its modules method by method, so they must be listed: its Android sources do that. */
function methodsOf(library: string, module: string): string[] {
  const sources = library === "messaging" ? "main" : "reactnative";
  const file = `node_modules/@react-native-firebase/${library}/android/src/${sources}/java/io/invertase/firebase/${library}/ReactNativeFirebase${module}Module.java`;
  const methods =
    methodLists.get(file) ??
    Array.from(readFileSync(file, "utf8").matchAll(/@ReactMethod\s+public void (\w+)/g), ([, name = ""]) => name);
  methodLists.set(file, methods);
  return methods;
}

/** A document's values cross to the script with a number for their type. */
function typed(value: unknown): unknown[] {
  if (value === null || value === undefined) return [3];
  if (Array.isArray(value)) return [10, value.map(typed)];
  if (typeof value === "object") return [16, typedFields(value)];
  if (typeof value === "boolean") return [value ? 5 : 6];
  return [typeof value === "number" ? 7 : 8, value];
}

function typedFields(fields: object) {
  return Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, typed(value)]));
}

interface Watch {
  eventType: string;
  path: string;
  registration: { eventRegistrationKey: string };
}

const WATCH_INTERVAL = 200;

/** The realtime database, with the operator's signals in it. */
function databaseQueries(device: Device) {
  const watches = new Map<string, number>();
  const read = (path: string) => JSON.stringify(device.operator.shop.outside.realtime.get(path) ?? null);
  const snapshot = (key: string | undefined, value: unknown) => ({ key, value, exists: value !== null, childKeys: [] });
  const checkAddress = (url: string) => {
    if (url !== DATABASE_URL) device.faults.push(`The realtime database is not at ${url}.`);
  };

  function tell({ eventType, path, registration }: Watch, now: string, before: string | undefined) {
    const send = (data: object) => device.emit("rnfb_database_sync_event", { body: { eventType, registration, data } });
    if (eventType === "value") return send(snapshot(path.split("/").at(-1), JSON.parse(now)));
    const earlier = JSON.parse(before ?? "null") ?? {};
    for (const [key, child] of Object.entries(JSON.parse(now) ?? {})) {
      if (key in earlier && JSON.stringify(earlier[key]) !== JSON.stringify(child)) {
        send({ snapshot: snapshot(key, child) });
      }
    }
  }

  return {
    async once(_app: string, url: string, path: string) {
      checkAddress(url);
      return device.inside(snapshot(path.split("/").at(-1), JSON.parse(read(path))));
    },
    on(_app: string, url: string, watch: Watch) {
      checkAddress(url);
      let last: string | undefined;
      const look = () => {
        const before = last;
        last = read(watch.path);
        if (last !== before) tell(watch, last, before);
      };
      watches.set(watch.registration.eventRegistrationKey, device.clock.after(0, look, WATCH_INTERVAL));
    },
    off: (...given: string[]) => device.clock.cancel(watches.get(given.at(-1) ?? "") ?? 0),
  };
}

export function firebaseModules(device: Device) {
  const { shop } = device.operator;
  const module = (library: string, name: string, members: object = {}) => {
    const methods = methodsOf(library, name).map((method) => [method, device.recorded(name, method)]);
    return { [`RNFB${name}Module`]: { ...Object.fromEntries(methods), ...members } };
  };
  const options = { projectId: "vesk-local", appId: "local", databaseURL: DATABASE_URL };

  return {
    ...module("app", "App", {
      FIREBASE_RAW_JSON: readFileSync("firebase.json", "utf8"),
      NATIVE_FIREBASE_APPS: device.inside([{ appConfig: { name: "[DEFAULT]" }, options }]),
    }),
    ...module("analytics", "Analytics"),
    ...module("perf", "Perf"),
    ...module("messaging", "Messaging", {
      isRegisteredForRemoteNotifications: true,
      signalBackgroundMessageHandlerSet() {},
      completeNotificationProcessing() {},
      getToken: device.answering("push-token"),
      getAPNSToken: device.answering("A1B2C3"),
      hasPermission: device.answering(1),
      requestPermission: device.answering(1),
      getInitialNotification: async () => device.inside(shop.outside.takeLaunchingPush("") ?? null),
    }),
    ...module("database", "DatabaseQuery", databaseQueries(device)),
    ...module("firestore", "FirestoreDocument", {
      async documentGet(_app: string, _database: string, path: string) {
        const fields = shop.outside.documents.read(path, shop);
        const data = fields && typedFields(fields);
        return device.inside({ path, exists: fields !== undefined, metadata: [false, false], data });
      },
    }),
  };
}
