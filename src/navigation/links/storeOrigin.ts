import { PARTNER_ADMIN, WEB_URL } from "@/navigation/links/webPages";
import { isSameOrigin } from "@/platform/webView/origin";

/**
 * True for pages of the store. Links can open any page in the app, but only pages of the store may receive the signed-in
 * user's data. Pass the address of the loaded page, not the link that opened it.
 */
export function isStorePage(address: string): boolean {
  return isSameOrigin(address, WEB_URL);
}

/** True for links to the store. Also compares the path, because other sites can share its origin (local operator). */
export function isStoreAddress(address: string): boolean {
  return isStorePage(address) && address.startsWith(WEB_URL);
}

/** True for pages of the store and of the partners' site, which may act for the signed-in user. */
export function isStoreOrPartnerPage(address: string): boolean {
  return isStorePage(address) || isSameOrigin(address, PARTNER_ADMIN);
}
