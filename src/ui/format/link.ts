import { appConfig } from "@/config/appConfig";

const productScheme = "vesk";
const buildScheme = appConfig.NAVER.iOS.serviceUrlSchemeIOS;

/** Builds for trials listen to a scheme of their own. */
export function adjustDeepLinkPrefix(link?: string | null): string {
  if (!link) return "";
  return link.replace(`${productScheme}://`, `${buildScheme}://`);
}

/** What stands behind the first `mark` of a text, up to a second one. */
export function textAfter(text: string, mark: string): string {
  return text.split(mark)[1] ?? "";
}

/** The route that a link names. Short links of the attribution service carry it in their query, still encoded. */
export function convertDeepLinkType(link: string): string {
  const shortLink = `${appConfig.DEEPLINK_ROOT}?`;
  if (!link.includes(shortLink)) return textAfter(link, `${buildScheme}://`);

  const query = textAfter(link, shortLink);
  if (query.includes("deepLink=")) return textAfter(query, "deepLink=");
  if (!query.includes("_id")) return query;

  const [key = "", value = ""] = query.split("=");
  return `${key.split("_")[0]}s/${value}`;
}
