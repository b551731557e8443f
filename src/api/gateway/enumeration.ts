/** What a value reads as that the enumeration does not have. */
type Unrecognized = { readonly UNRECOGNIZED: -1; readonly "-1": "UNRECOGNIZED" };

/** Names to numbers, and numbers back to names. */
export type Enumeration<V> = { readonly [Name in keyof V]: V[Name] } & {
  readonly [Name in keyof V as V[Name] & number]: Name;
} & Unrecognized;

export type AnyEnumeration = Unrecognized & { readonly [key: string | number]: string | number };

/** The union of an enumeration's numbers. */
export type ValueOf<E> = Extract<E[keyof E], number>;

/** The union of its names. */
export type NameOf<E> = Extract<E[keyof E], string>;

export function enumeration<const V extends { readonly [name: string]: number }>(values: V): Enumeration<V> {
  const table: Record<string | number, string | number> = { UNRECOGNIZED: -1, "-1": "UNRECOGNIZED" };
  for (const [name, value] of Object.entries(values)) {
    table[name] = value;
    table[value] = name;
  }
  // Filled entry by entry, which the type checker cannot follow.
  return table as Enumeration<V>;
}

function isValueOf<E extends AnyEnumeration>(table: E, value: unknown): value is ValueOf<E> {
  return typeof value === "number" && typeof table[value] === "string";
}

function isNameOf<E extends AnyEnumeration>(table: E, name: unknown): name is NameOf<E> {
  return typeof name === "string" && typeof table[name] === "number";
}

/** A name or a number to the number; anything else, a number written as a text included, to -1. */
export function valueIn<E extends AnyEnumeration>(table: E, value: unknown): ValueOf<E> | -1 {
  const found = isNameOf(table, value) ? table[value] : value;
  return isValueOf(table, found) ? found : -1;
}

/** A number to its name; anything else, a name included, to "UNRECOGNIZED". */
export function nameIn<E extends AnyEnumeration>(table: E, value: unknown): NameOf<E> | "UNRECOGNIZED" {
  const found = isValueOf(table, value) ? table[value] : undefined;
  return isNameOf(table, found) ? found : "UNRECOGNIZED";
}

/** The FromJSON and the ToJSON converter of an enumeration, in this order. */
export function converters<E extends AnyEnumeration>(
  table: E,
): [fromJSON: (value: unknown) => ValueOf<E> | -1, toJSON: (value: unknown) => NameOf<E> | "UNRECOGNIZED"] {
  return [(value) => valueIn(table, value), (value) => nameIn(table, value)];
}
