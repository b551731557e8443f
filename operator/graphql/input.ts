import type { graphql as communityGraphql } from "@/api/graphql/pc";
import type { graphql } from "@/api/graphql/pd";

/** An input record or an enumeration of the marketplace's schema, by its name there. */
export type Input<Name extends string> = ReturnType<typeof graphql.scalar<Name>>;

/** The same of the community's schema. */
export type CommunityInput<Name extends string> = ReturnType<typeof communityGraphql.scalar<Name>>;
