import { initGraphQLTada } from "gql.tada";
import type { introspection } from "./schema/pl.generated";

/** Creates a document for the logistics service. Its types come from schema/pl.graphql. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  scalars: { ID: string };
  disableMasking: true;
}>();
