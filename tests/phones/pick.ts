/** The first of the shop's things that fits. */
export function pick<Thing>(shelf: { all: Thing[] } | Thing[], fits: (thing: Thing) => unknown = () => true): Thing {
  const thing = (Array.isArray(shelf) ? shelf : shelf.all).find(fits);
  if (!thing) throw new Error(`The shop has nothing that fits ${fits}.`);
  return thing;
}
