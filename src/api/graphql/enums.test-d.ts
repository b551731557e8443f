/** Never runs. The type check fails here if `enums.ts` lacks a value of the schema, and names it. */
import type { introspection } from "@/api/graphql/schema/pd.generated";

type Types = introspection["types"];
type Copies = typeof import("@/api/graphql/enums");

type MissingValues = {
  [Name in keyof Copies & keyof Types]: Types[Name] extends { enumValues: infer Value }
    ? Exclude<Value, Copies[Name][keyof Copies[Name]]>
    : never;
}[keyof Copies & keyof Types];

export function acceptOnlyNothing(missing: MissingValues): never {
  return missing;
}
