import { appConfig } from "@/config/appConfig";

const MEDIA_HOST_BASE = `${appConfig.CLOUD_FRONT_URL}/media/ITEM/images`;
const FULL_SCREEN = "w=1200&h=1200&q=100&f=webp";

/** Where the full-screen viewers find a picture: at the resizer, unless it lies on the phone or says a size already. */
export function convertImageURL(address: string): string {
  if (!/^https?:\/\//i.test(address)) return address;
  const moved = address.replace(MEDIA_HOST_BASE, appConfig.ON_DEMAND_RESIZE_URL_BASE);
  if (/[?&]w=/.test(moved) && /[?&]h=/.test(moved)) return moved;
  return `${moved}${moved.includes("?") ? "&" : "?"}${FULL_SCREEN}`;
}
