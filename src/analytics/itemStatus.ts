import type { ItemStatusEnum } from "@/api/graphql/enums";
import { ItemDto_Status } from "@/api/protocol/records/item";

const EnumAmplitudeItemStatus = {
  Deleted: "deleted",
  Sold: "sold",
  PurchaseInProgress: "purchase_in_progress",
  Canceled: "CANCELED",
  Draft: "DRAFT",
  Fake: "FAKE",
  Hide: "HIDE",
  Paid: "PAID",
  Published: "PUBLISHED",
  Rejected: "REJECTED",
  UnderReview: "UNDER_REVIEW",
  Unknown: "Unknown",
} as const;
export type EnumAmplitudeItemStatus = (typeof EnumAmplitudeItemStatus)[keyof typeof EnumAmplitudeItemStatus];

/** For items from GraphQL. */
export const ItemStatusToAmplitudeItemStatus: Record<ItemStatusEnum, EnumAmplitudeItemStatus> = {
  PAID: EnumAmplitudeItemStatus.Paid,
  DRAFT: EnumAmplitudeItemStatus.Draft,
  FAKE: EnumAmplitudeItemStatus.Fake,
  PUBLISHED: EnumAmplitudeItemStatus.Published,
  REJECTED: EnumAmplitudeItemStatus.Rejected,
  UNDER_REVIEW: EnumAmplitudeItemStatus.UnderReview,
  CONCLUDED: EnumAmplitudeItemStatus.PurchaseInProgress,
  CANCELED: EnumAmplitudeItemStatus.Deleted,
  SOLD: EnumAmplitudeItemStatus.Sold,
  SOLD_EXTERNAL: EnumAmplitudeItemStatus.Sold,
  HIDE: EnumAmplitudeItemStatus.Hide,
};

/** For items from the gateway. Use `UNRECOGNIZED` for an item without a status. */
export const ItemDtoStatusToAmplitudeItemStatus: Record<ItemDto_Status | -1, EnumAmplitudeItemStatus> = {
  [ItemDto_Status.PAID]: EnumAmplitudeItemStatus.Paid,
  [ItemDto_Status.DRAFT]: EnumAmplitudeItemStatus.Draft,
  [ItemDto_Status.FAKE]: EnumAmplitudeItemStatus.Fake,
  [ItemDto_Status.PUBLISHED]: EnumAmplitudeItemStatus.Published,
  [ItemDto_Status.REJECTED]: EnumAmplitudeItemStatus.Rejected,
  [ItemDto_Status.CONCLUDED]: EnumAmplitudeItemStatus.PurchaseInProgress,
  [ItemDto_Status.CANCELED]: EnumAmplitudeItemStatus.Deleted,
  [ItemDto_Status.SOLD]: EnumAmplitudeItemStatus.Sold,
  [ItemDto_Status.SOLD_EXTERNAL]: EnumAmplitudeItemStatus.Sold,
  [ItemDto_Status.UNRECOGNIZED]: EnumAmplitudeItemStatus.Unknown,
  [ItemDto_Status.HIDE]: EnumAmplitudeItemStatus.Hide,
};
