import type { ItemStatusEnum } from "@/api/graphql/enums";

/** All that the chat says of an item, its purchase and a penalty. */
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

/** The purchase's own status changes nothing: an item on sale is so, whatever became of one purchase. */
export function getClientSideItemStatus(
  itemStatus: ItemStatusEnum | null | undefined,
  isPenalized: boolean,
): ClientSideItemStatusEnum {
  return isPenalized ? "PENALIZED" : (byItemStatus[itemStatus ?? "PUBLISHED"] ?? "PUBLISHED");
}
