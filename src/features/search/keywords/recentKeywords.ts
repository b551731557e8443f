import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { clearSearchRecentKeywords, setSearchRecentKeywords } from "@/state/slices/searchCatalogue";
import { selectSearchRecentKeywords, store } from "@/state/store";

const MOST = 9;
const recentKeywords = selectSearchRecentKeywords();

function write(keywords: readonly string[]) {
  VeskStorage.set(VeskStorageIds.RecentSearchList, JSON.stringify(keywords));
}

function keep(keywords: string[]) {
  write(keywords);
  store.dispatch(setSearchRecentKeywords(keywords));
}

/** The newest comes first, and each but once. */
export function addRecentKeyword(keyword: string) {
  keep([...new Set([keyword, ...recentKeywords(store.getState()).value])].slice(0, MOST));
}

export function removeRecentKeyword(keyword: string) {
  keep(recentKeywords(store.getState()).value.filter((recent) => recent !== keyword));
}

export function removeAllRecentKeywords() {
  write([]);
  store.dispatch(clearSearchRecentKeywords());
}

/** Brings back what the phone remembers. A text that holds no list changes nothing. */
export function restoreRecentKeywords() {
  const stored = VeskStorage.getString(VeskStorageIds.RecentSearchList);
  if (!stored) return;
  try {
    const keywords: unknown = JSON.parse(stored);
    if (!Array.isArray(keywords)) return;
    store.dispatch(setSearchRecentKeywords(keywords.filter((keyword) => typeof keyword === "string")));
  } catch {
    // Written by hand or by another version.
  }
}
