import { appConfig } from "@/config/appConfig";

/**
 * The text by which the app's router follows a link that an editor gave to a block. Links without the app's scheme name
 * a place in the app all the same ("decks/1") and travel as short links do. An escape that stands for nothing stays.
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
