import { isStoreAddress } from "@/navigation/links/storeOrigin";
import { SERVICE_GUIDELINE } from "@/navigation/links/webPages";

/** What openers ask for in the place of a title. */
const instructions = ["DETAIL_PAGE", "HIDE"];

export function sheetTitle(url: string, title: string | null): string {
  if (url === SERVICE_GUIDELINE) return "VESK 이용 안내";
  if (title && !instructions.includes(title)) return title;
  return url.includes("consignment_sale.html") ? "위탁 계약서" : "";
}

/** Most pages of the store bring their own header, and close the sheet through the bridge. No other page can do that. */
export function hasOwnSheetHeader(url: string, title: string | null): boolean {
  if (!isStoreAddress(url)) return false;
  return title === "HIDE" || (url !== SERVICE_GUIDELINE && !url.includes("card-landing"));
}
