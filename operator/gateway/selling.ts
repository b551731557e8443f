import type { Operations } from "./context";
import { itemDetail } from "./itemDetail";

export const sellingOperations: Operations = {
  sellingGetItemDetail: ({ itemId }, context) => ({ item: itemDetail(context.world.items.need(itemId), context) }),
};
