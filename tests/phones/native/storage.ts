import type { Device } from "./device";

/** Simulates the native factory of the storage library. */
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
        getAllKeys: () => device.copyToApp([...texts.keys()]),
        remove: (key: string) => texts.delete(key),
        clearAll: () => texts.clear(),
      });
    },
  };
}
