// @vitest-environment jsdom
import { expect, test } from "vitest";
import { appConfig } from "@/config/appConfig";
import { convertDeepLinkType } from "./link";
import { semanticVersionToInt } from "./version";

const short = `${appConfig.DEEPLINK_ROOT}?`;

test.each([
  ["", ""],
  ["vesk://items/123", "items/123"],
  [`${short}deepLink=vesk%3A%2F%2Fitems%2F123`, "vesk%3A%2F%2Fitems%2F123"],
  [`${short}item_id=123`, "items/123"],
  [`${short}item_id=123&x=1`, "items/123&x"],
  [`${short}tab=home`, "tab=home"],
])("the link %s leads to %s", (link, route) => {
  expect(convertDeepLinkType(link)).toBe(route);
});

test("versions are ordered by their parts", () => {
  expect(semanticVersionToInt("3.15.2")).toBe(3_001_500_020_000_000);
  expect(semanticVersionToInt("10.0.0")).toBeGreaterThan(semanticVersionToInt("9.99.99"));
  expect(semanticVersionToInt("")).toBeNaN();
});
