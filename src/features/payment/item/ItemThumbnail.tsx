import type { Purchase } from "@/state/buying/checkout";
import { ItemSquare } from "@/ui/picture/ItemSquare";

interface ItemThumbnailProps {
  item: Purchase["item"];
  size: number;
  /** The size at which the picture is asked for again when it does not load. */
  retrySize?: number;
}

export function ItemThumbnail({ item, ...square }: ItemThumbnailProps) {
  return <ItemSquare address={item.thumbnailImage?.urlW1XH1} {...square} />;
}
