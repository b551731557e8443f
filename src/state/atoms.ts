import { atom } from "jotai/vanilla";
import type { KeyValueStore } from "@/platform/storage/types";
import { plainStorage, VeskStorage, type VeskStorageIds } from "@/session/storage";

/** An atom that keeps its value in the encrypted store. */
export function atomWithVeskStorage<T>(key: VeskStorageIds, initial: T) {
  return persistedAtom(VeskStorage, key, initial);
}

/** An atom that keeps its value in the plain store. */
export function atomWithMMKV<T>(key: string, initial: T) {
  return persistedAtom(plainStorage, key, initial);
}

/** The store is asked when the atom is first read, so that defining one costs nothing at start-up. */
function persistedAtom<T>(store: KeyValueStore, key: string, initial: T) {
  const written = atom<{ value: T } | undefined>(undefined);
  const held = atom((get) => (get(written) ?? readValue<T>(store, key) ?? { value: initial }).value);
  return atom(
    (get) => get(held),
    (get, set, next: T | ((previous: T) => T)) => {
      const value = next instanceof Function ? next(get(held)) : next;
      store.set(key, JSON.stringify(JSON.stringify(value)));
      set(written, { value });
    },
  );
}

/** Values lie in the store as JSON of their JSON text, as earlier versions of the app wrote them. */
function readValue<T>(store: KeyValueStore, key: string): { value: T } | undefined {
  try {
    const text: unknown = JSON.parse(store.getString(key) ?? "null");
    return typeof text === "string" ? { value: JSON.parse(text) } : undefined;
  } catch {
    return undefined;
  }
}
