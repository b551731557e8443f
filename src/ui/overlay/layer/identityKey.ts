const keys = new WeakMap<object, number>();
let lastKey = 0;

/**
 * Returns a unique React key for an object, so that a new popup does not reuse the state of one that is still closing.
 */
export function identityKey(object: object): number {
  const key = keys.get(object) ?? ++lastKey;
  keys.set(object, key);
  return key;
}
