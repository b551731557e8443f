import { initGraphQLTada } from "gql.tada";
import type { introspection } from "./schema/pd.generated";

/** Writes a document of the default service, typed by schema/pd.graphql. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  scalars: { ID: string; Timestamp: number; DateInput: number | string };
  disableMasking: true;
}>();
