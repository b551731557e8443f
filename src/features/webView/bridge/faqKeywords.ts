import { createStore } from "jotai/vanilla";
import type { BridgeHost } from "@/features/webView/bridge/host";
import type { Actions } from "@/features/webView/bridge/message";
import { atomWithMMKV } from "@/state/atoms";

const MOST_KEYWORDS = 10;

/** Newest first. */
const keywordsAtom = atomWithMMKV<string[]>("FAQSearchKeywords", []);
/** Nothing in the app draws the list, so it needs no place in the tree's store. */
const store = createStore();

const keywords = () => store.get(keywordsAtom);

function keep({ page }: BridgeHost, list: string[]) {
  store.set(keywordsAtom, list);
  page.tell({ FAQ_SEARCH_KEYWORDS: list });
}

/** The FAQ page keeps its recent searches on the phone. */
export const faqKeywordActions: Actions<BridgeHost> = {
  GET_FAQ_SEARCH_KEYWORDS: ({ page }) => page.tell({ FAQ_SEARCH_KEYWORDS: keywords() }),

  ADD_FAQ_SEARCH_KEYWORDS(host, { keyword }) {
    if (typeof keyword !== "string" || keywords().includes(keyword)) return;
    keep(host, [keyword, ...keywords()].slice(0, MOST_KEYWORDS));
  },

  DELETE_FAQ_SEARCH_KEYWORDS(host, { keyword }) {
    const others = keywords().filter((kept) => kept !== keyword);
    if (others.length < keywords().length) keep(host, others);
  },
};
