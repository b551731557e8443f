import { initGraphQLTada } from "gql.tada";
import type { introspection } from "./schema/pb.generated";

/** Creates a document for the consignment service. Its types come from schema/pb.graphql. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  scalars: { ID: string; Timestamp: number };
  disableMasking: true;
}>();
