// Enums of the chat's GraphQL service. Rooms and messages come from the gateway, which has its own enums.

export const ChatOrderTypeEnum = { Asc: "ASC", Desc: "DESC" } as const;
export const ChatRoleTypeEnum = { Admin: "ADMIN", Buyer: "BUYER", Seller: "SELLER" } as const;
export const ChatRoomAuthLevelTypeEnum = { Master: "MASTER", Normal: "NORMAL", Sudo: "SUDO" } as const;
export const ChatRoomToUserStatusEnum = {
  Deleted: "DELETED",
  Joined: "JOINED",
  Left: "LEFT",
  Observer: "OBSERVER",
} as const;
export const ChatRoomTypeEnum = {
  Group: "GROUP",
  Inspect: "INSPECT",
  Private: "PRIVATE",
  Purchase: "PURCHASE",
} as const;
export const ChatStatusEnum = { Deleted: "DELETED", Sent: "SENT", Signed: "SIGNED" } as const;
export const ChatTypeEnum = { Image: "IMAGE", Json: "JSON", Text: "TEXT" } as const;

export {
  ItemConditionEnum,
  ItemStatusEnum as PmItemStatusEnum,
  PurchaseStatusEnum as PmPurchaseStatusEnum,
  UserStatusEnum as PmUserStatusEnum,
} from "./enums";
