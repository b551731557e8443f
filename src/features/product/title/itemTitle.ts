import type { ItemDto } from "@/api/protocol/records/item";
import { thumbnailItemName } from "@/ui/format/image";

export function itemTitle(item: ItemDto | undefined): string {
  return item?.publicName?.value || thumbnailItemName(item);
}
