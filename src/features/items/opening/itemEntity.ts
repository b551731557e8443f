/*
 * Converts items from GraphQL into the `ItemDto` that the item's page takes. `toItemDto` copies
 * the plain fields, looks up status and condition in two tables, and points the first picture at
 * the image resizer. Values without a counterpart become fallback values instead of raising an
 * error.
 */
import type { ResultOf } from "gql.tada";
import type { COMMON_ITEM_FIELDS } from "@/api/graphql/documents/fragments";
import { ImageDto } from "@/api/protocol/records/image";
import { ItemDto, ItemDto_Condition, ItemDto_Status } from "@/api/protocol/records/item";
import { appConfig } from "@/config/appConfig";

/** The item type of GraphQL lists. */
export type ItemEntity = ResultOf<typeof COMMON_ITEM_FIELDS>;

/**
 * Partial, so that a lookup is typed as possibly undefined and the fallback cannot be forgotten. A
 * status left out here is converted to UNRECOGNIZED.
 */
const statuses: Partial<Record<string, ItemDto_Status>> = {
  CANCELED: ItemDto_Status.CANCELED,
  CONCLUDED: ItemDto_Status.CONCLUDED,
  DRAFT: ItemDto_Status.DRAFT,
  FAKE: ItemDto_Status.FAKE,
  HIDE: ItemDto_Status.HIDE,
  PAID: ItemDto_Status.PAID,
  PUBLISHED: ItemDto_Status.PUBLISHED,
  REJECTED: ItemDto_Status.REJECTED,
  SOLD: ItemDto_Status.SOLD,
  SOLD_EXTERNAL: ItemDto_Status.SOLD_EXTERNAL,
};

const conditions: Partial<Record<string, ItemDto_Condition>> = {
  SS: ItemDto_Condition.SS,
  S: ItemDto_Condition.S,
  A: ItemDto_Condition.A,
  B: ItemDto_Condition.B,
  V: ItemDto_Condition.V,
};

export function convertStatusEntityToDto(status?: string | null) {
  return statuses[status ?? ""] ?? ItemDto_Status.UNRECOGNIZED;
}

export function convertConditionEntityToDto(condition?: string | null) {
  // This has to be `??` and not `||`: SS is number 0, and `||` would turn the best condition into
  // UNKNOWN.
  return conditions[condition ?? ""] ?? ItemDto_Condition.UNKNOWN;
}

/** Converts an item from GraphQL to the gateway's type, because the item's page accepts only that type. */
export function toItemDto(entity: ItemEntity): ItemDto {
  // Undefined if the list is empty; the designer is then left out below.
  const [designer] = entity.designers;
  const image = toImageDto(entity.images[0]?.url);
  // Prices are wrapped in amount objects. An original price of 0 or null gives no object at all.
  // `images` holds at most the one picture also used as `image`, even if the entity has more.
  return ItemDto.create({
    id: entity.id,
    condition: convertConditionEntityToDto(entity.condition),
    status: convertStatusEntityToDto(entity.status),
    name: entity.name,
    subName: entity.subName,
    sellerId: entity.seller?.id,
    viewCount: entity.viewCount,
    followCount: entity.followCount,
    chattingRoomCount: entity.occuredChatCount,
    priceAmount: { amount: entity.price },
    isDeliveryFromVesk: entity.isDeliveryFromVesk,
    isInspected: entity.isInspected,
    isNoBuyerCommission: entity.isNoBuyerCommission,
    isFollowed: entity.isFollowed,
    originPriceAmount: entity.originPrice ? { amount: entity.originPrice } : undefined,
    discountPercentage: entity.discountPercentage,
    designer: designer && { ...designer, nameForKorean: designer.localizedName },
    image,
    images: image && [image],
  });
}

/** Returns the URL of the same file at the image resizer. */
function toImageDto(url?: string | null): ImageDto | undefined {
  if (!url) return undefined;
  // Keeps only what follows the last slash: a URL ending in "/a/b/photo.jpg" becomes the base plus
  // "/photo.jpg".
  const source = `${appConfig.ON_DEMAND_RESIZE_URL_BASE}/${url.split("/").at(-1)}`;
  // The same object serves as the origin and as the only resized version, so readers of either
  // field get the same address.
  const origin = { source, isCroppedToSquare: true };
  return ImageDto.create({ origin, resized: [origin] });
}
