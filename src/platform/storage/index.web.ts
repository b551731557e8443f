import { createKeyValueStore } from "./textStore";
import type { OpenStore } from "./types";

export const openStore: OpenStore = ({ id }) => {
  const area = browserArea();
  const prefix = `${id}/`;
  return createKeyValueStore({
    read: (key) => area.getItem(prefix + key),
    write: (key, text) => area.setItem(prefix + key, text),
    remove: (key) => area.removeItem(prefix + key),
    clear: () => {
      for (const key of area.keys()) if (key.startsWith(prefix)) area.removeItem(key);
    },
  });
};

type BrowserArea = Pick<Storage, "getItem" | "setItem" | "removeItem"> & { keys(): string[] };

function browserArea(): BrowserArea {
  try {
    const { localStorage } = globalThis;
    if (localStorage) {
      return {
        getItem: (key) => localStorage.getItem(key),
        setItem: (key, text) => localStorage.setItem(key, text),
        removeItem: (key) => localStorage.removeItem(key),
        keys: () => Object.keys(localStorage),
      };
    }
  } catch {
    // The user has blocked site data.
  }
  return pageArea();
}

/** Used if site data is blocked. The values are lost when the page closes. */
function pageArea(): BrowserArea {
  const values = new Map<string, string>();
  return {
    getItem: (key) => values.get(key) ?? null,
    setItem: (key, text) => void values.set(key, text),
    removeItem: (key) => void values.delete(key),
    keys: () => [...values.keys()],
  };
}
