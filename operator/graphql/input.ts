import type { graphql as consignmentGraphql } from "@/api/graphql/pb";
import type { graphql as communityGraphql } from "@/api/graphql/pc";
import type { graphql } from "@/api/graphql/pd";
import type { graphql as logisticsGraphql } from "@/api/graphql/pl";

/** An input record or an enumeration of the marketplace's schema, by its name there; below, of the other services. */
export type Input<Name extends string> = ReturnType<typeof graphql.scalar<Name>>;
export type CommunityInput<Name extends string> = ReturnType<typeof communityGraphql.scalar<Name>>;
export type ConsignmentInput<Name extends string> = ReturnType<typeof consignmentGraphql.scalar<Name>>;
export type LogisticsInput<Name extends string> = ReturnType<typeof logisticsGraphql.scalar<Name>>;
