interface Named {
  id?: string | null;
  name?: string | null;
}

export const initialOf = ({ name }: Named) => (name ?? "").charAt(0).toUpperCase();

/** By character code, so capitals come before small letters. */
function byName(one: Named, other: Named) {
  const [first, second] = [one.name ?? "", other.name ?? ""];
  return Number(first > second) - Number(first < second);
}

/** The brands by name, their initials, and for each initial and each id the first row that it leads to. */
export function indexBrands<Brand extends Named>(brands: readonly Brand[]) {
  const sorted = [...brands].sort(byName);
  const letters = [...new Set(sorted.map(initialOf))].filter(Boolean).sort();
  const letterIndices: Record<string, number> = {};
  for (const [index, brand] of sorted.entries()) {
    for (const key of [initialOf(brand), brand.id]) if (key) letterIndices[key] ??= index;
  }
  return { sorted, letters, letterIndices };
}
