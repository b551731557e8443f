/** The tags between two lines. A line break at the end of a block does not add an empty line. */
const LINE_END = /(<br\b[^<>]*>)? ?(<\/?(div|p)\b[^<>]*> ?)+|<br\b[^<>]*> ?/gi;

/** Converts simple HTML to text with the same lines. */
export function plainTextOf(html: string): string {
  return html
    .replace(/<(script|style)\b.*?(<\/\1>|$)/gis, "")
    .replace(/\s+/g, " ")
    .replace(LINE_END, "\n")
    .replace(/<[^<>]*>/g, "")
    .trim();
}
