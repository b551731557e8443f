import { WEB_SEARCH } from "@/navigation/links/webPages";
import { openAddress } from "@/platform/links";

/** The web search knows where a parcel is, whichever service carries it. Its number is whatever the seller typed. */
export function parcelSearchAddress(carrierName: string, invoiceNumber: string): string {
  return `${WEB_SEARCH}/search.naver?where=m&query=${[carrierName, invoiceNumber].map(encodeURIComponent).join("+")}`;
}

export function trackParcel(carrierName: string, invoiceNumber: string) {
  openAddress(parcelSearchAddress(carrierName, invoiceNumber)).catch(() => undefined);
}
