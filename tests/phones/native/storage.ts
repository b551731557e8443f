import type { Device } from "./device";

/** The factory from which the storage library takes its stores. */
export function storageFactory(device: Device) {
  return {
    getAppGroupDirectory() {},
    getBaseDirectory: () => "/",
    createMMKV({ id }: { id: string }) {
      const texts = new Map(Object.entries(device.launch.stored?.[id] ?? {}));
      return device.module("MMKV", {
        getString: (key: string) => texts.get(key),
        set: (key: string, text: string) => void texts.set(key, text),
        contains: (key: string) => texts.has(key),
        getAllKeys: () => device.inside([...texts.keys()]),
        remove: (key: string) => texts.delete(key),
        clearAll: () => texts.clear(),
      });
    },
  };
}
