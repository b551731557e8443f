import { initGraphQLTada } from "gql.tada";
import type { introspection } from "./schema/pl.generated";

/** Writes a document of the logistics service, typed by schema/pl.graphql. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  scalars: { ID: string };
  disableMasking: true;
}>();
