import { VeskStorage, type VeskStorageIds } from "./storage";

/** Reads a stored JSON object. Returns undefined if the key is missing or holds anything else. */
export function readStoredRecord<T extends object>(key: VeskStorageIds): T | undefined {
  try {
    const value: unknown = JSON.parse(VeskStorage.getString(key) ?? "null");
    return isRecord(value) ? (value as T) : undefined;
  } catch {
    return undefined;
  }
}

function isRecord(value: unknown): value is object {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}
