import type { PropsWithChildren } from "react";
import { type ItemDto, ItemDto_Status } from "@/api/protocol/records/item";
import { ItemPicture } from "@/features/items/card/ItemPicture";
import { PartnerTag } from "@/features/items/marks/PartnerTag";
import { thumbnailImageUrl } from "@/ui/format/image";

const OLD_THUMBNAIL_SIZE = 140;

/** The picture of a two-column card, with the partner's tag. Other badges are passed as children. */
export function ItemDtoPicture({ item, width, children }: PropsWithChildren<{ item: ItemDto; width: number }>) {
  return (
    <ItemPicture
      itemId={item.id}
      url={thumbnailImageUrl(item)}
      width={width}
      squareSide={item.hasOldThumbnail ? OLD_THUMBNAIL_SIZE : undefined}
      isFaint={item.status === ItemDto_Status.HIDE}
    >
      <PartnerTag sellerId={item.sellerId} />
      {children}
    </ItemPicture>
  );
}
