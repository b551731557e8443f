import type { ItemStatusEnum } from "@/api/graphql/enums";

/** The statuses that the chat shows, from the item, its purchase and a penalty. */
export const ClientSideItemStatusEnum = {
  Penalized: "PENALIZED",
  Published: "PUBLISHED",
  Sold: "SOLD",
  Deleted: "DELETED",
  InProcess: "INPROCESS",
} as const;
export type ClientSideItemStatusEnum = (typeof ClientSideItemStatusEnum)[keyof typeof ClientSideItemStatusEnum];

const byItemStatus: Partial<Record<ItemStatusEnum, ClientSideItemStatusEnum>> = {
  CANCELED: "DELETED",
  CONCLUDED: "INPROCESS",
  FAKE: "PENALIZED",
  PAID: "SOLD",
  SOLD: "SOLD",
  SOLD_EXTERNAL: "SOLD",
};

/** Ignores the purchase's status: an item that is on sale stays so whatever happened to one purchase. */
export function getClientSideItemStatus(
  itemStatus: ItemStatusEnum | null | undefined,
  isPenalized: boolean,
): ClientSideItemStatusEnum {
  return isPenalized ? "PENALIZED" : (byItemStatus[itemStatus ?? "PUBLISHED"] ?? "PUBLISHED");
}
