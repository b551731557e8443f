import { PARTNER_ADMIN, WEB_URL } from "@/navigation/links/webPages";
import { isSameOrigin } from "@/platform/webView/origin";

/**
 * Whether a page is the store's own. Links may open any page inside the app; only one of which this holds may be told
 * who is signed in. Ask it about the page that is loaded, not about the link that led there.
 */
export function isStorePage(address: string): boolean {
  return isSameOrigin(address, WEB_URL);
}

/** Whether a link leads to one of the store's pages. Other sites may share its origin, as those of the local operator do. */
export function isStoreAddress(address: string): boolean {
  return isStorePage(address) && address.startsWith(WEB_URL);
}

/** The store and the partners' site: the pages that may act for the signed-in person. */
export function isOperatorPage(address: string): boolean {
  return isStorePage(address) || isSameOrigin(address, PARTNER_ADMIN);
}
