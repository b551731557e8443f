import { WEB_SEARCH } from "@/navigation/links/webPages";
import { openAddress } from "@/platform/links";

/** A web search finds parcels of every carrier. The invoice number is encoded, because sellers can type any text. */
export function getParcelSearchUrl(carrierName: string, invoiceNumber: string): string {
  return `${WEB_SEARCH}/search.naver?where=m&query=${[carrierName, invoiceNumber].map(encodeURIComponent).join("+")}`;
}

export function trackParcel(carrierName: string, invoiceNumber: string) {
  openAddress(getParcelSearchUrl(carrierName, invoiceNumber)).catch(() => undefined);
}
