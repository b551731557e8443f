import type { graphql } from "@/api/graphql/pd";

/** An input record or an enumeration of the schema, by its name there. */
export type Input<Name extends string> = ReturnType<typeof graphql.scalar<Name>>;
