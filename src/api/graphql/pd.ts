import { initGraphQLTada } from "gql.tada";
import type { introspection } from "./schema/pd.generated";

/** Creates a document for the default service. Its types come from schema/pd.graphql. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  scalars: { ID: string; Timestamp: number; DateInput: number | string };
  disableMasking: true;
}>();
