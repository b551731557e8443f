/*
 * Defines the marketplace item record and the enumerations for its condition, status, colour,
 * transaction type and tags. The item gathers nested records from sibling modules: prices,
 * product, designer, images and banners. Those imports must resolve before the descriptor is
 * built, because it holds references to them. Condition, status and colour feed fields here, while
 * the transaction type and tag enumerations are exported without being used by the item itself.
 */
import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, double, string, uint64 } from "@/api/gateway/kinds";
import { AdminBannerDto } from "./banner";
import { DesignerDto, ProductDto } from "./catalogue";
import { ImageDto } from "./image";
import { PriceDto } from "./price";
import { StringValue } from "./values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

/**
 * SS takes 0 and UNKNOWN takes 5. Protobuf treats 0 as the default for an enum field, so an
 * omitted condition reads as SS, and a sender that means unknown has to write 5 explicitly.
 */
export const ItemDto_Condition = enumeration({ SS: 0, S: 1, A: 2, B: 3, V: 4, UNKNOWN: 5 });
export type ItemDto_Condition = ValueOf<typeof ItemDto_Condition>;
export const [itemDto_ConditionFromJSON, itemDto_ConditionToJSON] = converters(ItemDto_Condition);

export const ItemDto_Status = enumeration({
  DRAFT: 0,
  REJECTED: 1,
  PUBLISHED: 2,
  CONCLUDED: 3,
  PAID: 4,
  SOLD: 5,
  SOLD_EXTERNAL: 6,
  HIDE: 7,
  CANCELED: 8,
  FAKE: 9,
});
export type ItemDto_Status = ValueOf<typeof ItemDto_Status>;
export const [itemDto_StatusFromJSON, itemDto_StatusToJSON] = converters(ItemDto_Status);

export const ItemDto_Color = enumeration({
  RED: 0,
  YELLOW: 1,
  GREEN: 2,
  BLACK: 3,
  WHITE: 4,
  GRAY: 5,
  BEIGE: 6,
  BROWN: 7,
  NAVY: 8,
  BLUE: 9,
  PINK: 10,
  ORANGE: 11,
  KHAKI: 12,
  MINT: 13,
  PURPLE: 14,
  GOLD: 15,
  SILVER: 16,
  MULTIPLE: 17,
});
export type ItemDto_Color = ValueOf<typeof ItemDto_Color>;
export const [itemDto_ColorFromJSON, itemDto_ColorToJSON] = converters(ItemDto_Color);

/**
 * Carries the numeric colour and its Korean label together, so a reader can show the label without
 * a lookup table of its own.
 */
export const ItemDto_ColorDto = message("ItemDto_ColorDto", {
  name: [1, ItemDto_Color],
  nameForKorean: [2, string],
});
export type ItemDto_ColorDto = RecordOf<typeof ItemDto_ColorDto>;

/**
 * Numbers come in blocks: core data up to 31, nested display data from 100, and external-item data
 * from 200. Number 9 has no field, and keys may not be shifted down to fill it, since peers match
 * on numbers. productId is wrapped and separate from the nested product, so an id can be present
 * without the full record. image is a single picture and images a list; the schema does not tie
 * one to the other.
 */
export const ItemDto = message("ItemDto", {
  id: [1, string],
  condition: [2, ItemDto_Condition],
  status: [3, ItemDto_Status],
  name: [4, string],
  description: [5, string],
  sellerId: [6, string],
  subName: [7, string],
  publicName: [8, StringValue],
  viewCount: [10, uint64],
  followCount: [11, uint64],
  chattingRoomCount: [12, uint64],
  priceAmount: [13, PriceDto],
  product: [14, ProductDto],
  productId: [15, StringValue],
  categoryId: [16, StringValue],
  isDeliveryFromVesk: [17, bool],
  isInspected: [18, bool],
  isNoBuyerCommission: [19, bool],
  isFollowed: [20, bool],
  originPriceAmount: [21, PriceDto],
  discountPriceAmount: [22, PriceDto],
  discountPercentage: [23, double],
  representativeColors: [24, repeated(ItemDto_ColorDto)],
  adminDeckId: [25, StringValue],
  adminDeckName: [26, StringValue],
  adminDeckNameTag: [27, StringValue],
  whenPurchasePriceAmount: [28, PriceDto],
  isSeeAndBuy: [29, bool],
  isConsignment: [30, bool],
  topCategoryId: [31, StringValue],
  designer: [100, DesignerDto],
  image: [101, ImageDto],
  images: [102, repeated(ImageDto)],
  badges: [103, repeated(AdminBannerDto)],
  isExternalItem: [200, bool],
  crawlUrl: [201, StringValue],
  externalItemRedirectUrl: [202, StringValue],
  hasOldThumbnail: [203, bool],
});
export type ItemDto = RecordOf<typeof ItemDto>;

/**
 * The first four transaction types have the same numbers as PurchaseDto_TransactionType, which
 * adds UNKNOWN as 4, a value with no member here.
 */
export const ItemDto_TransactionType = enumeration({ DELIVERY: 0, DIRECT: 1, CONSIGNMENT: 2, INSPECTION: 3 });
export type ItemDto_TransactionType = ValueOf<typeof ItemDto_TransactionType>;
export const [itemDto_TransactionTypeFromJSON, itemDto_TransactionTypeToJSON] = converters(ItemDto_TransactionType);

export const ItemDto_Tag = enumeration({ INSTANT_DELIVERY: 0, INSPECTION_COMPLETED: 1, FREE_BUYER_COMMISSION: 2 });
export type ItemDto_Tag = ValueOf<typeof ItemDto_Tag>;
export const [itemDto_TagFromJSON, itemDto_TagToJSON] = converters(ItemDto_Tag);
