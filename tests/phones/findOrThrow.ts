/** Returns the first record of the operator's data that matches. */
export function findOrThrow<Entry>(
  collection: { all: Entry[] } | Entry[],
  matches: (entry: Entry) => unknown = () => true,
): Entry {
  const entry = (Array.isArray(collection) ? collection : collection.all).find(matches);
  if (!entry) throw new Error(`The shop has no entry that matches ${matches}.`);
  return entry;
}
