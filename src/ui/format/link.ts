import { appConfig } from "@/config/appConfig";

const productScheme = "vesk";
const buildScheme = appConfig.NAVER.iOS.serviceUrlSchemeIOS;

/** Replaces the scheme, because test builds have a different one. */
export function adjustDeepLinkPrefix(link?: string | null): string {
  if (!link) return "";
  return link.replace(`${productScheme}://`, `${buildScheme}://`);
}

/** The text between the first and the second `mark`. */
export function textAfter(text: string, mark: string): string {
  return text.split(mark)[1] ?? "";
}

/**
 * Returns the route of a link. In short links of the attribution service it is part of the query, and stays encoded.
 */
export function convertDeepLinkType(link: string): string {
  const shortLink = `${appConfig.DEEPLINK_ROOT}?`;
  if (!link.includes(shortLink)) return textAfter(link, `${buildScheme}://`);

  const query = textAfter(link, shortLink);
  if (query.includes("deepLink=")) return textAfter(query, "deepLink=");
  if (!query.includes("_id")) return query;

  const [key = "", value = ""] = query.split("=");
  return `${key.split("_")[0]}s/${value}`;
}
