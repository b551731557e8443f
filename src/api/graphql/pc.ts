import { initGraphQLTada } from "gql.tada";
import type { introspection } from "./schema/pc.generated";

/** Writes a document of the community service, typed by schema/pc.graphql. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  scalars: { ID: string; Timestamp: number };
  disableMasking: true;
}>();
