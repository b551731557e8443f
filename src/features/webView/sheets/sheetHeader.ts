import { isStoreAddress } from "@/features/webView/page/loadPush";
import { SERVICE_GUIDE, SERVICE_GUIDELINE } from "@/navigation/links/webPages";

export function sheetTitle(url: string, title: string | null): string {
  if (url === SERVICE_GUIDELINE) return "VESK 이용 안내";
  if (title && title !== "DETAIL_PAGE") return title;
  return url.includes("consignment_sale.html") ? "위탁 계약서" : "";
}

/** Most pages of the store bring a header of their own, and close the sheet through the bridge. */
export function isSheetHeaderHidden(url: string, title: string | null): boolean {
  if (title === "HIDE") return true;
  if (url === SERVICE_GUIDE || url === SERVICE_GUIDELINE) return false;
  return isStoreAddress(url) && !url.includes("card-landing");
}
