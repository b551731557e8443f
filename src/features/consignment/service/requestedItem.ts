import type { ResultOf } from "gql.tada";
import type { REQUESTED_ITEM_FIELDS } from "@/api/graphql/documents/consignment";

/** A seller's request for consignment or buyout of one item. */
export type RequestedItem = ResultOf<typeof REQUESTED_ITEM_FIELDS>;

/** The props of every part of a request's card. */
export interface RequestProps {
  commissionItem: RequestedItem;
  /** Fetches the list of requests again. */
  refresh: () => void;
}
