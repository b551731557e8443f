// @vitest-environment jsdom
import { expect, test } from "vitest";
import { getKeywordsToFetch } from "@/features/liked/keywords/keywordFeed";

test.each([
  { chosen: [], asked: ["버킨", "플랩백"] },
  { chosen: ["플랩백", "지운 말"], asked: ["플랩백"] },
  { chosen: ["지운 말"], asked: ["버킨", "플랩백"] },
])("with $chosen selected, items are fetched for $asked", ({ chosen, asked }) => {
  expect(getKeywordsToFetch(["버킨", "플랩백"], chosen)).toEqual(asked);
});
