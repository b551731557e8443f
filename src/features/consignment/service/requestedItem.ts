import type { ResultOf } from "gql.tada";
import type { CHANGED_REQUEST_FIELDS, REQUESTED_ITEM_FIELDS } from "@/api/graphql/documents/consignment";

/** A seller's request for consignment or buyout of one item. */
export type RequestedItem = ResultOf<typeof REQUESTED_ITEM_FIELDS>;

/** The server's answer to a change of a request: only the fields that the change can affect. */
export type ChangedRequest = ResultOf<typeof CHANGED_REQUEST_FIELDS>;

/** The props of every part of a request's card. */
export interface RequestProps {
  commissionItem: RequestedItem;
  /** Fetches the list of requests again. */
  refresh: () => void;
}
