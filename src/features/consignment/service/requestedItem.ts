import type { ResultOf } from "gql.tada";
import type { REQUESTED_ITEM_FIELDS } from "@/api/graphql/documents/consignment";

/** An item that a seller has handed to the operator, or is about to, and how far it has come. */
export type RequestedItem = ResultOf<typeof REQUESTED_ITEM_FIELDS>;

/** What every part of a request's card is given. */
export interface RequestProps {
  commissionItem: RequestedItem;
  /** Loads the history anew. */
  refresh: () => void;
}
