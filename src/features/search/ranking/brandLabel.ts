const MAX_LINE_LENGTH = 5;

/** For names in which a line break at the first space would look wrong. */
const customLineBreaks: Partial<Record<string, string>> = { "아 랑에 운트 죄네": "아 랑에\n운트 죄네" };

/** Returns a brand's Korean name for a narrow tile, with a line break after the first word if it is long. */
export function brandLabel(name?: string | null): string {
  if (!name) return "";
  return customLineBreaks[name] ?? (name.length > MAX_LINE_LENGTH ? name.replace(" ", "\n") : name);
}
