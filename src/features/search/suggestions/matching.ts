interface Designer {
  name?: string | null;
  nameTag?: string | null;
  localizedName?: string | null;
}

const withoutBlanks = (text: string) => text.replace(/\s/g, "");

/**
 * The brands that a typed text may mean. Latin names are found in any letter case, and every name also without its
 * blanks.
 */
export function matchingDesigners<D extends Designer>(designers: readonly D[], typed: string): D[] {
  const text = typed.trim();
  const capitals = text.toUpperCase();
  return designers.filter(({ name, nameTag, localizedName }) => {
    const latin = name?.toUpperCase();
    return (
      localizedName?.includes(text) ||
      latin?.includes(capitals) ||
      (latin && withoutBlanks(latin).includes(capitals)) ||
      nameTag?.toUpperCase().includes(capitals) ||
      (localizedName && withoutBlanks(localizedName).includes(text))
    );
  });
}

/** Has every character of a text stand for itself in a regular expression. */
function escapeRegExp(text: string): string {
  return text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");
}

/** A text cut at each place where the typed one occurs, in any letter case. */
export function highlighted(text: string, typed: string): { piece: string; isTyped: boolean }[] {
  if (!typed) return [{ piece: text, isTyped: false }];
  return text
    .split(new RegExp(`(${escapeRegExp(typed)})`, "gi"))
    .map((piece) => ({ piece, isTyped: piece.toLowerCase() === typed.toLowerCase() }));
}
