// @vitest-environment jsdom
import { expect, test } from "vitest";
import { hiddenUntil } from "./hiddenUntil";

const at = (text: string) => Date.parse(`${text}+09:00`);

test.each([
  ["a minute before midnight", "2025-03-31T23:59", "2025-04-01T00:00"],
  ["a minute after midnight", "2025-03-31T00:01", "2025-04-01T00:00"],
])("asked to stay away %s, the greeting comes back with the next day", (_when, closed, back) => {
  expect(hiddenUntil(at(closed), false)).toBe(at(back));
});

test("a greeting that was never sent away is not hidden", () => {
  expect(hiddenUntil(0, false)).toBe(0);
});
