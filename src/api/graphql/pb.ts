import { initGraphQLTada } from "gql.tada";
import type { introspection } from "./schema/pb.generated";

/** Writes a document of the consignment service, typed by schema/pb.graphql. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  scalars: { ID: string; Timestamp: number };
  disableMasking: true;
}>();
