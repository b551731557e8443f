// @vitest-environment jsdom
import { expect, test } from "vitest";
import { appConfig } from "@/config/appConfig";
import { convertImageURL } from "@/features/photos/viewer/convertImageURL";

const SIZE = "w=1200&h=1200&q=100&f=webp";

test.each([
  [`${appConfig.CLOUD_FRONT_URL}/media/ITEM/images/IM1`, `${appConfig.ON_DEMAND_RESIZE_URL_BASE}/IM1?${SIZE}`],
  ["https://cafe.test/a.jpg", `https://cafe.test/a.jpg?${SIZE}`],
  ["https://cafe.test/a.jpg?type=big", `https://cafe.test/a.jpg?type=big&${SIZE}`],
])("%s is requested at full-screen size", (uri, converted) => {
  expect(convertImageURL(uri)).toBe(converted);
});

test.each(["https://cafe.test/a.jpg?w=10&h=10", "ph://1A/L0/001", "file:///a.jpg", "blob:http://localhost/1", ""])(
  "'%s' is not changed",
  (uri) => expect(convertImageURL(uri)).toBe(uri),
);
