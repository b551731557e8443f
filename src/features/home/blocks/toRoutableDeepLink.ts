import { appConfig } from "@/config/appConfig";

/**
 * Converts a block's link to a form that the app's router understands. A link without the app's scheme, such as
 * "decks/1", is wrapped like a short link. Invalid percent-encoding is left as it is.
 */
export function toRoutableDeepLink(deepLink: string): string {
  if (deepLink.startsWith("vesk://")) return deepLink;
  const wrapped = `${appConfig.DEEPLINK_ROOT}?deepLink=${deepLink}`;
  try {
    return decodeURIComponent(wrapped);
  } catch {
    return wrapped;
  }
}
