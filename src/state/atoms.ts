import { atom } from "jotai/vanilla";
import type { KeyValueStore } from "@/platform/storage/types";
import { plainStorage, VeskStorage, type VeskStorageIds } from "@/session/storage";

/** An atom whose value is saved in the encrypted store. */
export function atomWithVeskStorage<T>(key: VeskStorageIds, initial: T) {
  return persistedAtom(VeskStorage, key, initial);
}

/** An atom whose value is saved in the plain store. */
export function atomWithMMKV<T>(key: string, initial: T) {
  return persistedAtom(plainStorage, key, initial);
}

/** Reads the store when the atom is first read, not at app start. */
function persistedAtom<T>(store: KeyValueStore, key: string, initial: T) {
  const writtenAtom = atom<{ value: T } | undefined>(undefined);
  const valueAtom = atom((get) => (get(writtenAtom) ?? readStoredValue<T>(store, key) ?? { value: initial }).value);
  return atom(
    (get) => get(valueAtom),
    (get, set, next: T | ((previous: T) => T)) => {
      const value = next instanceof Function ? next(get(valueAtom)) : next;
      store.set(key, JSON.stringify(JSON.stringify(value)));
      set(writtenAtom, { value });
    },
  );
}

/** Parses twice, because values are stored as JSON of their JSON text, as in earlier versions of the app. */
function readStoredValue<T>(store: KeyValueStore, key: string): { value: T } | undefined {
  try {
    const text: unknown = JSON.parse(store.getString(key) ?? "null");
    return typeof text === "string" ? { value: JSON.parse(text) } : undefined;
  } catch {
    return undefined;
  }
}
