import { appConfig } from "@/config/appConfig";

const MEDIA_HOST_BASE = `${appConfig.CLOUD_FRONT_URL}/media/ITEM/images`;
const FULL_SCREEN = "w=1200&h=1200&q=100&f=webp";

/** Returns the URL of the full-screen size. Local files and URLs that already contain a size are not changed. */
export function convertImageURL(uri: string): string {
  if (!/^https?:\/\//i.test(uri)) return uri;
  const resizerUri = uri.replace(MEDIA_HOST_BASE, appConfig.ON_DEMAND_RESIZE_URL_BASE);
  if (/[?&]w=/.test(resizerUri) && /[?&]h=/.test(resizerUri)) return resizerUri;
  return `${resizerUri}${resizerUri.includes("?") ? "&" : "?"}${FULL_SCREEN}`;
}
