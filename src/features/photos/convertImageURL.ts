import { appConfig } from "@/config/appConfig";

const MEDIA_HOST_BASE = `${appConfig.CLOUD_FRONT_URL}/media/ITEM/images`;
const FULL_SCREEN = "?w=1200&h=1200&q=100&f=webp";

/** Where the full-screen gallery finds a picture: at the resizer, unless the address says a size already. */
export function convertImageURL(address: string): string {
  const moved = address.replace(MEDIA_HOST_BASE, appConfig.ON_DEMAND_RESIZE_URL_BASE);
  const hasSize = /[?&]w=/.test(moved) && /[?&]h=/.test(moved);
  return hasSize ? moved : moved + FULL_SCREEN;
}
