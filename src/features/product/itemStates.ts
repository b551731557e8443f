import { type ItemDto, ItemDto_Status } from "@/api/protocol/records/item";

const onSale: readonly (number | undefined)[] = [ItemDto_Status.PUBLISHED, ItemDto_Status.CONCLUDED];

/** On sale, or about to be paid for. */
export function isOnSale(item?: Pick<ItemDto, "status">): boolean {
  return onSale.includes(item?.status);
}
