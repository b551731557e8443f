/** The result for values that are not in the enum. */
type Unrecognized = { readonly UNRECOGNIZED: -1; readonly "-1": "UNRECOGNIZED" };

/** Maps names to numbers and numbers to names, like a TypeScript enum. */
export type Enumeration<V> = { readonly [Name in keyof V]: V[Name] } & {
  readonly [Name in keyof V as V[Name] & number]: Name;
} & Unrecognized;

export type AnyEnumeration = Unrecognized & { readonly [key: string | number]: string | number };

/** The union of an enum's numbers. */
export type ValueOf<E> = Extract<E[keyof E], number>;

/** The union of an enum's names. */
export type NameOf<E> = Extract<E[keyof E], string>;

export function enumeration<const V extends { readonly [name: string]: number }>(values: V): Enumeration<V> {
  const table: Record<string | number, string | number> = { UNRECOGNIZED: -1, "-1": "UNRECOGNIZED" };
  for (const [name, value] of Object.entries(values)) {
    table[name] = value;
    table[value] = name;
  }
  // The cast is needed because TypeScript cannot infer the type of an object that is filled in a loop.
  return table as Enumeration<V>;
}

function isValueOf<E extends AnyEnumeration>(table: E, value: unknown): value is ValueOf<E> {
  return typeof value === "number" && typeof table[value] === "string";
}

function isNameOf<E extends AnyEnumeration>(table: E, name: unknown): name is NameOf<E> {
  return typeof name === "string" && typeof table[name] === "number";
}

/** Converts a name or number to the number. Returns -1 for anything else, including a number as text. */
export function toEnumValue<E extends AnyEnumeration>(table: E, value: unknown): ValueOf<E> | -1 {
  const found = isNameOf(table, value) ? table[value] : value;
  return isValueOf(table, found) ? found : -1;
}

/** Converts a number to its name. Returns "UNRECOGNIZED" for anything else, including a name. */
export function toEnumName<E extends AnyEnumeration>(table: E, value: unknown): NameOf<E> | "UNRECOGNIZED" {
  const found = isValueOf(table, value) ? table[value] : undefined;
  return isNameOf(table, found) ? found : "UNRECOGNIZED";
}

/** Returns an enum's converters from and to JSON. */
export function converters<E extends AnyEnumeration>(
  table: E,
): [fromJSON: (value: unknown) => ValueOf<E> | -1, toJSON: (value: unknown) => NameOf<E> | "UNRECOGNIZED"] {
  return [(value) => toEnumValue(table, value), (value) => toEnumName(table, value)];
}
