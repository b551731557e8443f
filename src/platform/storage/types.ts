/** A small store on the phone whose reads and writes are complete when they return. */
export type KeyValueStore = {
  /** Each reader answers only for a value of its own kind; a missing key has no value of any kind. */
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: StoredValue): void;
  delete(key: string): void;
  clearAll(): void;
};

export type StoredValue = string | number | boolean;

export type StoreOptions = {
  id: string;
  /** At most 32 bytes. Phones encrypt the store with it; a browser keeps readable text, guarded by the page's origin. */
  encryptionKey?: string;
};

export type OpenStore = (options: StoreOptions) => KeyValueStore;
