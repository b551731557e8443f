import { EnumAmplitudeReferral } from "@/analytics/values";
import { type NotificationDto, NotificationDto_ViewType as ViewType } from "@/api/protocol/records/notification";
import { EnumNotificationActionType } from "@/features/notifications/actionTypes";
import type { ProductDetailParams } from "@/routes/screenParams";
import { convertDeepLinkType } from "@/ui/format/link";

type Destination = { item: ProductDetailParams } | { link: string };

/** Returns what a tap on a notification opens. */
export function destinationOf(entry: NotificationDto): Destination | undefined {
  const { itemId, viewType, title, deepLink } = entry;
  const amplitudeReferral = EnumAmplitudeReferral.NotificationPage;
  const path = convertDeepLinkType(deepLink?.value ?? "");

  // Compares the start, because other links also contain "items": "rejected-items/IT1".
  const [, id] = /^items\/([^/]+)/.exec(path) ?? [];
  if (id) return { item: { id, campaign: title, amplitudeReferral } };
  if (deepLink) return { link: deepLink.value };
  if (viewType !== ViewType.KEYWORD) return undefined;
  return {
    item: {
      id: itemId || entry.id,
      previousScreen: "ScreenNotification",
      campaign: "webhook.title",
      amplitudeReferral,
    },
  };
}

const EnumAmplitudeNotiType = {
  KeywordItem: "keyword_item",
  WishChatIncrease: "wish_chat_increase",
  WishPriceDown: "wish_price_down",
  Buy: "buy",
  Sell: "sell",
  Penalty: "penalty",
  Point: "point",
  Mkt: "mkt",
} as const;

const activityTypes = new Map<string, string>([
  ["BuyerNotifyItemChatIncreaseNotification", EnumAmplitudeNotiType.WishChatIncrease],
  [EnumNotificationActionType.BuyerFollowItemPriceCut, EnumAmplitudeNotiType.WishPriceDown],
]);

/** Returns a notification's type for analytics. Notifications without one are not logged. */
export function notiTypeOf({ viewType, action }: NotificationDto) {
  if (viewType === ViewType.KEYWORD) return EnumAmplitudeNotiType.KeywordItem;
  if (viewType === ViewType.ACTIVITY) return activityTypes.get(action);
  if (viewType !== ViewType.TRANSACTION || !/^(buyer|seller|$)/i.test(action)) return undefined;
  if (/penalty/i.test(action)) return EnumAmplitudeNotiType.Penalty;
  return /^seller/i.test(action) ? EnumAmplitudeNotiType.Sell : EnumAmplitudeNotiType.Buy;
}
