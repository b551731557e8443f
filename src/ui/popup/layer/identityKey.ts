const keys = new WeakMap<object, number>();
let lastKey = 0;

/** A React key for this very object: what is opened anew never inherits the state of what is still closing. */
export function identityKey(object: object): number {
  const key = keys.get(object) ?? ++lastKey;
  keys.set(object, key);
  return key;
}
