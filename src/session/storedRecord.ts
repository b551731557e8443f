import { VeskStorage, type VeskStorageIds } from "./storage";

/** The record kept as JSON under the key. Text that is no record counts as absent. */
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
