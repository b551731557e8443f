// @vitest-environment jsdom
import { expect, test } from "vitest";
import { appConfig } from "@/config/appConfig";
import { thumbnailImageUrlToImageDto, thumbnailItemName, toExtraThumbnail, toThumbnail } from "./image";

const items = appConfig.ON_DEMAND_RESIZE_URL_BASE;
const elsewhere = "https://media.example/old/US42.jpg";

test.each([
  [undefined, undefined, ""],
  ["https://media.example/items/", undefined, ""],
  ["https://media.example/items/ABC123", undefined, `${items}/ABC123?w=350&h=350&q=75&f=jpg`],
  ["ABC123", { w: 600, h: 600, q: 100 }, `${items}/ABC123?w=600&h=600&q=100&f=jpg`],
  [elsewhere, { w: 600 }, elsewhere],
])("the address %s with %o becomes %s", (address, options, thumbnail) => {
  expect(toThumbnail(address, options)).toBe(thumbnail);
});

test("toExtraThumbnail loads photos of external items from a separate address", () => {
  expect(toExtraThumbnail(elsewhere)).toBe(`${appConfig.ON_DEMAND_RESIZE_EXTERNAL_ITEM_EXTRA_URL_BASE}/US42.jpg`);
});

test("the original is used if the resized image has no address", () => {
  const source = (address: string) => ({ source: address, width: 1, height: 1, isCroppedToSquare: false });
  expect(thumbnailImageUrlToImageDto({ origin: source("origin"), resized: [source("")] })).toBe("origin");
});

test("an item name without a second part has no trailing space", () => {
  expect(thumbnailItemName({ name: "클래식 플랩백", subName: "" })).toBe("클래식 플랩백");
});
