/*
 * Defines notifications in two shapes, one that names its item by id and one that embeds the whole
 * item, plus a keyword alert record. Both notification shapes share the view type and read status
 * enumerations and carry text, images and an optional deep link.
 */
import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, string, uint64 } from "@/api/gateway/kinds";
import { ImageDto } from "./image";
import { ItemDto } from "./item";
import { StringValue, UInt64Value } from "./values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

export const NotificationDto_ViewType = enumeration({ ACTIVITY: 0, TRANSACTION: 1, KEYWORD: 2, CHAT: 3 });
export type NotificationDto_ViewType = ValueOf<typeof NotificationDto_ViewType>;
export const [notificationDto_ViewTypeFromJSON, notificationDto_ViewTypeToJSON] = converters(NotificationDto_ViewType);

/**
 * UNREAD is 0, so a notification whose status is omitted counts as unread under protobuf defaults.
 */
export const NotificationDto_Status = enumeration({ UNREAD: 0, READ: 1 });
export type NotificationDto_Status = ValueOf<typeof NotificationDto_Status>;
export const [notificationDto_StatusFromJSON, notificationDto_StatusToJSON] = converters(NotificationDto_Status);

/**
 * sentAt is wrapped and can be absent, for which registeredAt has no equivalent: as a bare number,
 * it reads as 0 when missing.
 */
export const NotificationDto = message("NotificationDto", {
  id: [1, string],
  viewType: [2, NotificationDto_ViewType],
  status: [3, NotificationDto_Status],
  action: [4, string],
  sentAt: [5, UInt64Value],
  itemId: [6, string],
  title: [10, string],
  body: [11, string],
  deepLink: [12, StringValue],
  images: [13, repeated(ImageDto)],
  imageUrl: [14, string],
  registeredAt: [15, uint64],
});
export type NotificationDto = RecordOf<typeof NotificationDto>;

/**
 * Numbering follows NotificationDto, but the bytes are not interchangeable. Field 5 is a bare
 * varint here and a nested wrapper there, and field 6 is an embedded item here and a plain id
 * there.
 */
export const NotificationItemDto = message("NotificationItemDto", {
  id: [1, string],
  viewType: [2, NotificationDto_ViewType],
  status: [3, NotificationDto_Status],
  action: [4, string],
  sentAt: [5, uint64],
  item: [6, ItemDto],
  title: [10, string],
  body: [11, string],
  deepLink: [12, StringValue],
  images: [13, repeated(ImageDto)],
  imageUrl: [14, string],
});
export type NotificationItemDto = RecordOf<typeof NotificationItemDto>;

export const KeywordNotificationDto = message("KeywordNotificationDto", {
  id: [1, string],
  keyword: [2, string],
  isAlertEnabled: [3, bool],
  isActive: [4, bool],
});
export type KeywordNotificationDto = RecordOf<typeof KeywordNotificationDto>;
