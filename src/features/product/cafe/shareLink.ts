import { appConfig } from "@/config/appConfig";

/** Returns the attribution service's link to an item, with the cafe as its source. */
export function shareLink(itemId: string, sellerId: string): string {
  const template = appConfig.DEEPLINK_ROOT.split("/").slice(0, -1).join("/");
  const appLink = encodeURIComponent(`vesk://items/${itemId}`);
  const webPage = encodeURIComponent(appConfig.SHARE_ROOT_URL + itemId);
  const query = {
    pid: "oradel_cafe",
    c: "share_my_item",
    af_adset: sellerId,
    af_ad: itemId,
    af_click_lookback: "7d",
    is_retargeting: "true",
    af_dp: appLink,
    deep_link_value: appLink,
    af_force_deeplink: "true",
    af_android_url: webPage,
    af_ios_url: webPage,
    af_web_dp: webPage,
    utm_source: "oradel_cafe",
    utm_campaign: "share_my_item",
    utm_medium: sellerId,
    utm_content: itemId,
  };
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${value}`);
  return `${template}?${pairs.join("&")}`;
}
