/*
 * Keeps the recent keywords in the store and, as a JSON list, in storage. Each change starts from
 * the store's list and is written to both. Restoring goes from storage to the store and has to
 * come first, since an addition before it replaces the stored list.
 */
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { clearSearchRecentKeywords, setSearchRecentKeywords } from "@/state/slices/searchCatalogue";
import { selectSearchRecentKeywords, store } from "@/state/store";

const MAX_KEYWORDS = 9;
const recentKeywords = selectSearchRecentKeywords();

function saveToStorage(keywords: readonly string[]) {
  VeskStorage.set(VeskStorageIds.RecentSearchList, JSON.stringify(keywords));
}

function setKeywords(keywords: string[]) {
  saveToStorage(keywords);
  store.dispatch(setSearchRecentKeywords(keywords));
}

export function addRecentKeyword(keyword: string) {
  // A Set keeps the first of equal entries, so a repeated keyword moves to the front. A tenth
  // keyword drops the last one.
  setKeywords([...new Set([keyword, ...recentKeywords(store.getState()).value])].slice(0, MAX_KEYWORDS));
}

export function removeRecentKeyword(keyword: string) {
  setKeywords(recentKeywords(store.getState()).value.filter((recent) => recent !== keyword));
}

export function removeAllRecentKeywords() {
  saveToStorage([]);
  store.dispatch(clearSearchRecentKeywords());
}

/** Restores the keywords from storage. Invalid data is ignored. */
export function restoreRecentKeywords() {
  const stored = VeskStorage.getString(VeskStorageIds.RecentSearchList);
  if (!stored) return;
  try {
    const keywords: unknown = JSON.parse(stored);
    if (!Array.isArray(keywords)) return;
    // Entries that are not strings are dropped: ["a", 1] restores ["a"].
    store.dispatch(setSearchRecentKeywords(keywords.filter((keyword) => typeof keyword === "string")));
  } catch {
    // Not valid JSON.
  }
}
