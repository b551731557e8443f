/** Returns the first record of the operator's data that matches. */
export function findOrThrow<Thing>(
  shelf: { all: Thing[] } | Thing[],
  fits: (thing: Thing) => unknown = () => true,
): Thing {
  const thing = (Array.isArray(shelf) ? shelf : shelf.all).find(fits);
  if (!thing) throw new Error(`The shop has nothing that fits ${fits}.`);
  return thing;
}
