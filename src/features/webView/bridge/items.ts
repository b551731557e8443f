import { EnumBrazeEventIds } from "@/analytics/events";
import { homeEnterSpotVar } from "@/analytics/homeEnterSpot";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { changeItemFollow } from "@/features/items/follow/changeItemFollow";
import type { BridgeHost, Stacked } from "@/features/webView/bridge/host";
import { asPayload, asPlain, asText, type Payload } from "@/features/webView/bridge/message";
import { linkNavigator } from "@/routes/linkNavigator";
import { userVar } from "@/state/person/session";
import { openLoginSheet } from "@/ui/popup/modalStack";

const first = (list: unknown) => asPayload(asPayload(list)[0]);

function tapEvent(item: Payload) {
  const product = asPayload(item.product);
  const spot = homeEnterSpotVar();
  return {
    event_id: EnumBrazeEventIds.TapItemThumbnail,
    peer_id: asPlain(asPayload(item.seller).id),
    item_id: asPlain(item.id),
    designer: asText(first(product.designers).name ?? first(item.designers).name),
    category: asText(first(product.categories).nameTag),
    condition: asPlain(item.condition),
    price: asPlain(item.price),
    product_group: asText(asPayload(item.lineup).name),
    product_name: asText(product.name),
    item_status: asPlain(item.status),
    item_view_count: "",
    item_follow_count: asPlain(item.followCount) ?? "",
    item_chat_count: asPlain(item.occuredChatCount) ?? "",
    home_enter_spot: spot.name,
    campaign_id: spot.deepLinkTag,
    contents_id: asPlain(item.contentsId) ?? "contents_missing",
    screen: EnumAmplitudeReferral.WebView,
  };
}

const endsInItemPage = (navigator?: Stacked) => navigator?.getState()?.routes.at(-1)?.name === "ScreenProductDetail";

/** The page sends the item itself. A second tap, while the first one's page is opening, opens nothing. */
export function openItem({ navigation, logEvent }: BridgeHost, item: Payload) {
  logEvent(tapEvent(item));
  const id = asText(item.id);
  if (!id || endsInItemPage(navigation) || endsInItemPage(navigation.getParent()?.getParent())) return;
  linkNavigator(navigation).push("ScreenProductDetail", { id, screen: EnumAmplitudeReferral.WebView });
}

let lastFollow: Promise<unknown> = Promise.resolve();

/** The page turns its heart without waiting, so every tap has to reach the server, in its order. */
export function followFromPage({ itemId, isFollow: wasFollowed }: Payload) {
  const person = userVar();
  if (!person) return openLoginSheet();
  const change = { itemId: asText(itemId) ?? "", isFollowed: !wasFollowed };
  lastFollow = lastFollow.then(() => userVar()?.id === person.id && changeItemFollow(change));
  return lastFollow;
}
