import { initGraphQLTada } from "gql.tada";
import type { introspection } from "./schema/pc.generated";

/** Creates a document for the community service. Its types come from schema/pc.graphql. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  scalars: { ID: string; Timestamp: number };
  disableMasking: true;
}>();
