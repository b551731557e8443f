import { ItemDto_Status, itemDto_StatusFromJSON } from "@/api/protocol/records/item";

const soldStatuses: readonly number[] = [ItemDto_Status.SOLD, ItemDto_Status.SOLD_EXTERNAL, ItemDto_Status.PAID];

/** Whether an item is gone, by its status' number or name. */
export function isSoldWithItem(status?: ItemDto_Status | string | null): boolean {
  return soldStatuses.includes(itemDto_StatusFromJSON(status));
}
