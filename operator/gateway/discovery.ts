import { SearchItemParams } from "@/api/protocol/records/itemSearch";
import type { Operations } from "./context";
import { itemPage } from "./itemPages";

export const discoveryOperations: Operations = {
  discoverySearchItems: ({ params = SearchItemParams.create() }, context) => ({ result: itemPage(params, context) }),
};
