import { createMMKV } from "react-native-mmkv";
import { createKeyValueStore } from "./textStore";
import type { OpenStore } from "./types";

export const openStore: OpenStore = ({ id, encryptionKey }) => {
  const store = createMMKV({ id, encryptionKey, encryptionType: encryptionKey ? "AES-256" : undefined });
  return createKeyValueStore({
    read: (key) => store.getString(key),
    write: (key, text) => store.set(key, text),
    remove: (key) => void store.remove(key),
    clear: () => store.clearAll(),
  });
};
