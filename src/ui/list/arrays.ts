/** Splits the entries into groups of `length`. The last group can be shorter. */
export function chunked<Entry>(entries: readonly Entry[], length: number): Entry[][] {
  return Array.from({ length: Math.ceil(entries.length / length) }, (_, index) =>
    entries.slice(index * length, (index + 1) * length),
  );
}

/** Removes the entry if it is in the list, otherwise adds it at the end. */
export function toggled<Entry>(entries: readonly Entry[], entry: Entry): Entry[] {
  return entries.includes(entry) ? entries.filter((other) => other !== entry) : [...entries, entry];
}
