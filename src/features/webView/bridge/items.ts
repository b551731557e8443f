import { EnumBrazeEventIds } from "@/analytics/events";
import { homeEnterSpotVar } from "@/analytics/homeEnterSpot";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { changeItemFollow } from "@/features/items/follow/changeItemFollow";
import type { BridgeHost, NavigatorState } from "@/features/webView/bridge/host";
import { asPayload, asText, asTextOrNumber, type Payload } from "@/features/webView/bridge/message";
import { linkNavigator } from "@/routes/linkNavigator";
import { userVar } from "@/state/user/session";
import { openLoginSheet } from "@/ui/overlay/modalStack/modalStack";
import { sendInOrder } from "@/ui/timing/sendInOrder";

const getFirst = (list: unknown) => asPayload(asPayload(list)[0]);

function createTapEvent(item: Payload) {
  const product = asPayload(item.product);
  const spot = homeEnterSpotVar();
  return {
    event_id: EnumBrazeEventIds.TapItemThumbnail,
    peer_id: asTextOrNumber(asPayload(item.seller).id),
    item_id: asTextOrNumber(item.id),
    designer: asText(getFirst(product.designers).name ?? getFirst(item.designers).name),
    category: asText(getFirst(product.categories).nameTag),
    condition: asTextOrNumber(item.condition),
    price: asTextOrNumber(item.price),
    product_group: asText(asPayload(item.lineup).name),
    product_name: asText(product.name),
    item_status: asTextOrNumber(item.status),
    item_view_count: "",
    item_follow_count: asTextOrNumber(item.followCount) ?? "",
    item_chat_count: asTextOrNumber(item.occuredChatCount) ?? "",
    home_enter_spot: spot.name,
    campaign_id: spot.deepLinkTag,
    contents_id: asTextOrNumber(item.contentsId) ?? "contents_missing",
    screen: EnumAmplitudeReferral.WebView,
  };
}

const isItemPageOnTop = (navigator?: NavigatorState) =>
  navigator?.getState()?.routes.at(-1)?.name === "ScreenProductDetail";

/** Opens the item that the page has sent. Ignores a second tap while the item's page is opening. */
export function openItem({ navigation, logEvent }: BridgeHost, item: Payload) {
  logEvent(createTapEvent(item));
  const id = asText(item.id);
  if (!id || isItemPageOnTop(navigation) || isItemPageOnTop(navigation.getParent()?.getParent())) return;
  linkNavigator(navigation).push("ScreenProductDetail", { id, screen: EnumAmplitudeReferral.WebView });
}

/** Sends every tap to the server in order, because the page changes its heart without waiting for the response. */
export function followFromPage({ itemId, isFollow: wasFollowed }: Payload) {
  if (!userVar()) return openLoginSheet();
  const change = { itemId: asText(itemId) ?? "", isFollowed: !wasFollowed };
  return sendInOrder("follows from web pages", () => changeItemFollow(change));
}
