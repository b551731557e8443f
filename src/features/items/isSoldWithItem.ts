import { ItemDto_Status, itemDto_StatusFromJSON } from "@/api/protocol/records/item";

const soldStatuses: readonly number[] = [ItemDto_Status.SOLD, ItemDto_Status.SOLD_EXTERNAL, ItemDto_Status.PAID];

/** Accepts the status as a number or as a name. */
export function isSoldWithItem(status?: ItemDto_Status | string | null): boolean {
  return soldStatuses.includes(itemDto_StatusFromJSON(status));
}
