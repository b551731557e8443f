import type { KeyValueStore } from "./types";

export type TextArea = {
  read(key: string): string | null | undefined;
  write(key: string, text: string): void;
  remove(key: string): void;
  clear(): void;
};

/** Values are kept as JSON, which remembers their kind: a number is never misread as a text or a flag. */
export function storeOver(area: TextArea): KeyValueStore {
  const value = (key: string): unknown => {
    const text = area.read(key);
    if (text == null) return undefined;
    try {
      return JSON.parse(text);
    } catch {
      return undefined;
    }
  };

  return {
    getString: (key) => {
      const found = value(key);
      return typeof found === "string" ? found : undefined;
    },
    getNumber: (key) => {
      const found = value(key);
      return typeof found === "number" ? found : undefined;
    },
    getBoolean: (key) => {
      const found = value(key);
      return typeof found === "boolean" ? found : undefined;
    },
    set: (key, next) => {
      try {
        area.write(key, JSON.stringify(next));
      } catch (error) {
        // A full disk must not stop what the user is doing.
        console.warn(`"${key}" could not be stored`, error);
      }
    },
    delete: area.remove,
    clearAll: area.clear,
  };
}
