/** The entries in groups of `length`, of which the last may be shorter. */
export function chunked<Entry>(entries: readonly Entry[], length: number): Entry[][] {
  return Array.from({ length: Math.ceil(entries.length / length) }, (_, place) =>
    entries.slice(place * length, (place + 1) * length),
  );
}

/** Without the entry if it is among them, else with it at their end. */
export function toggled<Entry>(entries: readonly Entry[], entry: Entry): Entry[] {
  return entries.includes(entry) ? entries.filter((other) => other !== entry) : [...entries, entry];
}
