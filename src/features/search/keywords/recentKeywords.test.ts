// @vitest-environment jsdom
import { expect, test } from "vitest";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { selectSearchRecentKeywords, store } from "@/state/store";
import {
  addRecentKeyword,
  removeAllRecentKeywords,
  removeRecentKeyword,
  restoreRecentKeywords,
} from "./recentKeywords";

const recent = () => selectSearchRecentKeywords()(store.getState()).value;
/**
 * The text "null" replaces a missing entry, because JSON.parse needs a string.
 */
const stored = () => JSON.parse(VeskStorage.getString(VeskStorageIds.RecentSearchList) ?? "null");

// Ten keywords go in, so the oldest, "a", drops out. Adding "d" again only moves it to the front.
// "d " with a space is a different keyword and pushes out "b".
test("the last nine keywords are kept, newest first and without duplicates", () => {
  for (const keyword of "abcdefghij") addRecentKeyword(keyword);
  expect(recent().join("")).toBe("jihgfedcb");
  addRecentKeyword("d");
  expect(recent().join("")).toBe("djihgfecb");
  addRecentKeyword("d ");
  removeRecentKeyword("j");
  expect(recent()).toEqual(["d ", "d", ..."ihgfec"]);
  expect(stored()).toEqual(recent());
});

test("keywords are restored from storage, and invalid stored data is ignored", () => {
  removeAllRecentKeywords();
  expect(stored()).toEqual([]);
  VeskStorage.set(VeskStorageIds.RecentSearchList, '["가방"]');
  restoreRecentKeywords();
  // The first text does not parse, the second is an object with a length but no array, and the
  // third parses to null.
  for (const invalid of ["{", '{"length":1}', "null"]) {
    VeskStorage.set(VeskStorageIds.RecentSearchList, invalid);
    restoreRecentKeywords();
  }
  expect(recent()).toEqual(["가방"]);
});
