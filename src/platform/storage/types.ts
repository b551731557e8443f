/** A small synchronous store on the phone. */
export type KeyValueStore = {
  /** The getters return undefined if the key is missing or its value has another type. */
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
  /** At most 32 bytes. Browsers ignore it and store plain text. */
  encryptionKey?: string;
};

export type OpenStore = (options: StoreOptions) => KeyValueStore;
