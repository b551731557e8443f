import { isStoreAddress } from "@/navigation/links/storeOrigin";
import { SERVICE_GUIDELINE } from "@/navigation/links/webPages";

/** Values that callers pass instead of a title. */
const instructions = ["DETAIL_PAGE", "HIDE"];

export function sheetTitle(url: string, title: string | null): string {
  if (url === SERVICE_GUIDELINE) return "VESK 이용 안내";
  if (title && !instructions.includes(title)) return title;
  return url.includes("consignment_sale.html") ? "위탁 계약서" : "";
}

/** Most pages of the store have their own header, and close the sheet through the bridge. Other pages cannot do that. */
export function hasOwnSheetHeader(url: string, title: string | null): boolean {
  if (!isStoreAddress(url)) return false;
  return title === "HIDE" || (url !== SERVICE_GUIDELINE && !url.includes("card-landing"));
}
