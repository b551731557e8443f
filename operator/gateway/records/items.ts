/*
 * Builds the full item record that lists, chats and order rows share. It joins the item with its
 * product and designer from the world, and adds whether the visitor follows it. Related data that
 * can't be found is left undefined instead of failing the whole record. Prices are wrapped by
 * `price`, other optional scalars by `optional`.
 */
import type { PartOf } from "@/api/gateway/codec";
import { type ItemDto, ItemDto_Color, ItemDto_Condition, ItemDto_Status } from "@/api/protocol/records/item";
import { discountPercentage, type Item, imagesOf } from "../../world/items";
import { COLOR_NAMES } from "../../world/seed/words";
import type { GatewayContext } from "../context";
import { designerRecord, productRecord } from "./catalogue";
import { imageRecord } from "./images";
import { optional } from "./values";

const price = (amount: number) => ({ amount });

/** The app shows an item under review as a draft. */
export function statusNumber({ status }: Item): ItemDto_Status {
  // The status names are keys of the protocol's enum, so a new item status needs a member of the
  // same name there or a translation here.
  return ItemDto_Status[status === "UNDER_REVIEW" ? "DRAFT" : status];
}

export function itemRecord(item: Item, { world, visitor }: GatewayContext): PartOf<ItemDto> {
  // The lookups use `get`, not `getOrThrow`, because an item may have no known product or
  // designer.
  const product = world.products.get(item.productId);
  const designer = world.designers.get(item.designerId);
  const { originPrice, external } = item;
  // An original price of 0 counts as none. With 100000 originally and 80000 now, the discount
  // amount is 20000. The top category comes from the product's first category, not from the item's
  // own `categoryId`. `isFollowed` is undefined without a visitor, and both external addresses are
  // set only for imported items.
  return {
    id: item.id,
    condition: ItemDto_Condition[item.condition],
    status: statusNumber(item),
    name: item.name,
    subName: item.subName,
    description: item.description,
    sellerId: item.sellerId,
    viewCount: item.viewCount,
    followCount: item.followCount,
    chattingRoomCount: item.chatCount,
    priceAmount: price(item.price),
    product: product && productRecord(world, product),
    productId: optional(item.productId),
    categoryId: optional(item.categoryId),
    topCategoryId: optional(product?.categoryIds[0]),
    isDeliveryFromVesk: item.isDeliveryFromVesk,
    isInspected: item.isInspected,
    isNoBuyerCommission: item.isNoBuyerCommission,
    isFollowed: visitor?.followedItemIds.has(item.id),
    originPriceAmount: originPrice ? price(originPrice) : undefined,
    discountPriceAmount: originPrice ? price(originPrice - item.price) : undefined,
    discountPercentage: discountPercentage(item),
    representativeColors: item.colors.map((color) => ({
      name: ItemDto_Color[color],
      nameForKorean: COLOR_NAMES[color],
    })),
    whenPurchasePriceAmount: item.whenPurchasePrice ? price(item.whenPurchasePrice) : undefined,
    isSeeAndBuy: item.isSeeAndBuy,
    isConsignment: item.isConsignment,
    designer: designer && designerRecord(world, designer),
    image: item.thumbnail && imageRecord(world, item.thumbnail),
    images: imagesOf(item).map((image) => imageRecord(world, image)),
    isExternalItem: external !== undefined,
    crawlUrl: external && { value: `${world.origin}/cafe/articles/${external.articleId}/contents` },
    externalItemRedirectUrl: external && { value: `${world.origin}/cafe/articles/${external.articleId}` },
  };
}
