// @vitest-environment jsdom
import { expect, test } from "vitest";
import { getHiddenUntil } from "./hiddenUntil";

const at = (text: string) => Date.parse(`${text}+09:00`);

test.each([
  ["a minute before midnight", "2025-03-31T23:59", "2025-04-01T00:00"],
  ["a minute after midnight", "2025-03-31T00:01", "2025-04-01T00:00"],
])("a sheet that was hidden %s appears again the next day", (_when, closedAt, hiddenUntil) => {
  expect(getHiddenUntil(at(closedAt), false)).toBe(at(hiddenUntil));
});

test("a sheet that was never closed is not hidden", () => {
  expect(getHiddenUntil(0, false)).toBe(0);
});
