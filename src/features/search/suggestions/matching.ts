interface Designer {
  name?: string | null;
  nameTag?: string | null;
  localizedName?: string | null;
}

const removeSpaces = (text: string) => text.replace(/\s/g, "");

/**
 * Returns the brands whose names contain the typed text. Ignores upper and lower case, and the spaces in brand names.
 */
export function matchingDesigners<D extends Designer>(designers: readonly D[], typed: string): D[] {
  const text = typed.trim();
  const upperCaseText = text.toUpperCase();
  return designers.filter(({ name, nameTag, localizedName }) => {
    const latin = name?.toUpperCase();
    return (
      localizedName?.includes(text) ||
      latin?.includes(upperCaseText) ||
      (latin && removeSpaces(latin).includes(upperCaseText)) ||
      nameTag?.toUpperCase().includes(upperCaseText) ||
      (localizedName && removeSpaces(localizedName).includes(text))
    );
  });
}

/** Returns the names that contain the typed text, sorted. Ignores the spaces in the names. */
export function matchingNames(products: readonly { name: string }[], typed: string): string[] {
  return products
    .map(({ name }) => name)
    .filter((name) => name.includes(typed) || removeSpaces(name).includes(typed))
    .sort();
}

function escapeRegExp(text: string): string {
  return text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");
}

/** Splits a text into the parts that match the typed text, ignoring case, and the parts between them. */
export function splitByMatch(text: string, typed: string): { piece: string; isMatch: boolean }[] {
  if (!typed) return [{ piece: text, isMatch: false }];
  return text
    .split(new RegExp(`(${escapeRegExp(typed)})`, "gi"))
    .map((piece) => ({ piece, isMatch: piece.toLowerCase() === typed.toLowerCase() }));
}
