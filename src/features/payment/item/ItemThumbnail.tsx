import type { Purchase } from "@/state/buying/checkout";
import { ItemSquare } from "@/ui/picture/ItemSquare";

interface ItemThumbnailProps {
  item: Purchase["item"];
  size: number;
  /** The image size to request after a loading error. */
  retrySize?: number;
}

export function ItemThumbnail({ item, ...square }: ItemThumbnailProps) {
  return <ItemSquare address={item.thumbnailImage?.urlW1XH1} {...square} />;
}
