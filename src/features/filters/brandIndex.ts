interface NamedBrand {
  id?: string | null;
  name?: string | null;
}

export const initialOf = ({ name }: NamedBrand) => (name ?? "").charAt(0).toUpperCase();

/** Compares by character code: upper case comes before lower case. */
function compareNames(one: NamedBrand, other: NamedBrand) {
  const [first, second] = [one.name ?? "", other.name ?? ""];
  return Number(first > second) - Number(first < second);
}

/** Returns the brands sorted by name, their initials, and the row index for each initial and each brand id. */
export function indexBrands<Brand extends NamedBrand>(brands: readonly Brand[]) {
  const sorted = [...brands].sort(compareNames);
  const letters = [...new Set(sorted.map(initialOf))].filter(Boolean).sort();
  const letterIndices: Record<string, number> = {};
  for (const [index, brand] of sorted.entries()) {
    for (const key of [initialOf(brand), brand.id]) if (key) letterIndices[key] ??= index;
  }
  return { sorted, letters, letterIndices };
}
