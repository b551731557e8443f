import type { graphql as communityGraphql } from "@/api/graphql/pc";
import type { graphql } from "@/api/graphql/pd";

/** An input type or enum of the `pd` schema, by name. */
export type Input<Name extends string> = ReturnType<typeof graphql.scalar<Name>>;

/** An input type or enum of the `pc` schema, by name. */
export type CommunityInput<Name extends string> = ReturnType<typeof communityGraphql.scalar<Name>>;
