import type { VariablesOf } from "gql.tada";
import type { USER_LIST_FOLLOW_ITEMS_COUNT } from "@/api/graphql/documents/item";
import { GLOBAL_FROM_AT } from "@/ui/format/time";

/** Likes count whether or not their items are sold. */
export const followCountVariables: VariablesOf<typeof USER_LIST_FOLLOW_ITEMS_COUNT> = {
  listFollowItems: { fromAt: GLOBAL_FROM_AT, statusIn: ["PUBLISHED", "PAID", "SOLD", "SOLD_EXTERNAL"] },
};
