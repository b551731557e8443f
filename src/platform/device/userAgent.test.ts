import { expect, test } from "vitest";
import { describeUserAgent } from "./userAgent";

const webkit = "AppleWebKit/537.36 (KHTML, like Gecko)";

test.each([
  [
    `Mozilla/5.0 (Linux; Android 14; SM-G975N) ${webkit} SamsungBrowser/25.0 Chrome/121.0.0.0 Mobile Safari/537.36`,
    { os: "android", systemVersion: "14", model: "SM-G975N", isTablet: false, browserName: "Samsung Internet" },
  ],
  [
    "Mozilla/5.0 (iPhone; CPU iPhone OS 17_4_1 like Mac OS X) AppleWebKit/605.1.15 Version/17.4.1 Mobile/15E148 Safari/604.1",
    { os: "ios", systemVersion: "17.4.1", model: "iPhone", isTablet: false, browserName: "Safari" },
  ],
  [
    `Mozilla/5.0 (X11; Linux x86_64) ${webkit} Chrome/126.0.1.2 Safari/537.36`,
    { os: "android", systemVersion: "126.0.1.2", model: "Chrome", isTablet: false, browserName: "Chrome" },
  ],
])("%s", (userAgent, facts) => {
  expect(describeUserAgent(userAgent)).toMatchObject(facts);
});
