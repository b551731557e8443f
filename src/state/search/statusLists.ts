import { makeVar } from "@apollo/client/cache";
import type { ItemStatusEnum } from "@/api/graphql/enums";
import { SearchItemParams_ItemStatus } from "@/api/protocol/records/itemSearch";

const { PUBLISHED, CONCLUDED, PAID, SOLD } = SearchItemParams_ItemStatus;

export const defaultStatusList: { statusList: ItemStatusEnum[] } = { statusList: ["PUBLISHED"] };
export const defaultStatusListV2: { statusList: SearchItemParams_ItemStatus[] } = { statusList: [PUBLISHED] };

/** The item statuses that a list requests from the GraphQL service. */
export const filterStatusListVar = makeVar(defaultStatusList);

/** The same for lists from the gateway. */
export const filterStatusListVarV2 = makeVar(defaultStatusListV2);

export function handleFilterStatusList(showAll: boolean) {
  filterStatusListVar({
    statusList: showAll ? ["PUBLISHED", "CONCLUDED", "PAID", "SOLD", "SOLD_EXTERNAL"] : ["PUBLISHED"],
  });
}

export function handleFilterStatusListV2(showAll: boolean) {
  filterStatusListVarV2({ statusList: showAll ? [PUBLISHED, CONCLUDED, PAID, SOLD] : [PUBLISHED, CONCLUDED] });
}
