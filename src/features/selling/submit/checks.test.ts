/*
 * Table tests for the required-field rules and for the upload type. Each row of the first table is
 * spread over a complete draft, so it names only what it changes, and the expected array also
 * fixes the order of the fields.
 */
import { expect, test } from "vitest";
import { missingFields } from "@/features/selling/submit/checks";
import { getUploadType } from "@/features/selling/submit/events";
import type { Draft } from "@/state/selling/draft";

const photo = { id: "IM1", url: "front.jpg" };
const complete: Draft = {
  name: "보이백",
  condition: "A",
  price: 1,
  whenPurchasePrice: { amount: 0, currencyType: "KRW" },
  thumbnailImage: photo,
  extraImages: [photo],
};

// The base draft has no subName, so an empty change lacks it as soon as the flag is true. With an
// empty name the same flag yields only itemName.
test.each<[Draft, boolean, string[]]>([
  [{}, false, []],
  [{ extraImages: [] }, false, ["photos"]],
  [{ thumbnailImage: null }, false, ["photos"]],
  [{ condition: "UNKNOWN", price: 0 }, false, ["condition", "price"]],
  [{ whenPurchasePrice: null }, false, ["whenPurchasePrice"]],
  [{}, true, ["subName"]],
  [{ subName: "240" }, true, []],
  [{ name: "" }, true, ["itemName"]],
])("a complete draft changed by %j (sub-name required: %s) lacks %j", (change, needsSubName, missing) => {
  expect(missingFields({ ...complete, ...change }, needsSubName)).toEqual(missing);
});

// A rejected draft counts as a resubmission only with a non-empty reason.
test.each<[Draft, string]>([
  [{ status: "DRAFT" }, "new"],
  [{ status: "REJECTED", rejectReason: "사진 부족" }, "resubmission"],
  [{ status: "REJECTED", rejectReason: "" }, "old"],
  [{ status: "PUBLISHED", rejectReason: "사진 부족" }, "old"],
])("%j is reported as %s", (draft, type) => {
  expect(getUploadType(draft)).toBe(type);
});
