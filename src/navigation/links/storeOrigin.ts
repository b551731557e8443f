import { WEB_URL } from "@/navigation/links/webPages";

/**
 * Whether a page is the store's own. Links may open any page inside the app; only one of which this holds may be told
 * who is signed in. Ask it about the page that is loaded, not about the link that led there.
 */
export function isStorePage(address: string): boolean {
  try {
    return new URL(address).origin === new URL(WEB_URL).origin;
  } catch {
    return false;
  }
}
