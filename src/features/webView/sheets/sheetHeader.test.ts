// @vitest-environment jsdom
import { expect, test } from "vitest";
import { PRIVACY_POLICY, SERVICE_GUIDELINE, WEB_URL } from "@/navigation/links/webPages";
import { hasOwnSheetHeader, sheetTitle } from "./sheetHeader";

test.each([
  [SERVICE_GUIDELINE, "서비스 이용 방법", "VESK 이용 안내"],
  [SERVICE_GUIDELINE, "HIDE", undefined],
  [`${WEB_URL}/landing/cardevent`, "카드", undefined],
  [`${WEB_URL}/card-landing/1`, "카드", "카드"],
  [PRIVACY_POLICY, "DETAIL_PAGE", ""],
  [PRIVACY_POLICY, "HIDE", ""],
  [`https://outside.example/#${WEB_URL}`, "HIDE", ""],
  ["https://files.example/consignment_sale.html", "DETAIL_PAGE", "위탁 계약서"],
])("%s, opened with the title %s, has the header %s", (url, title, header) => {
  expect(hasOwnSheetHeader(url, title) ? undefined : sheetTitle(url, title)).toBe(header);
});
