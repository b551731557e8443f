const LONGEST_LINE = 5;

/** Breaks where the first blank would break it badly. */
const ownBreaks: Partial<Record<string, string>> = { "아 랑에 운트 죄네": "아 랑에\n운트 죄네" };

/** A brand's Korean name for a narrow tile: a long one goes on in a second line after its first word. */
export function brandLabel(name?: string | null): string {
  if (!name) return "";
  return ownBreaks[name] ?? (name.length > LONGEST_LINE ? name.replace(" ", "\n") : name);
}
