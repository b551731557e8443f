import { createStore } from "jotai/vanilla";
import type { MessageHost } from "@/features/webView/bridge/host";
import type { Actions } from "@/features/webView/bridge/message";
import { atomWithMMKV } from "@/state/atoms";

const MAX_KEYWORDS = 10;

/** Newest first. */
const keywordsAtom = atomWithMMKV<string[]>("FAQSearchKeywords", []);
/** A separate store, because no component reads the list. */
const store = createStore();

const keywords = () => store.get(keywordsAtom);

function save({ answer }: MessageHost, list: string[]) {
  store.set(keywordsAtom, list);
  answer({ FAQ_SEARCH_KEYWORDS: list });
}

/** The actions with which the FAQ page stores its recent searches on the phone. */
export const faqKeywordActions: Actions<MessageHost> = {
  GET_FAQ_SEARCH_KEYWORDS: ({ answer }) => answer({ FAQ_SEARCH_KEYWORDS: keywords() }),

  ADD_FAQ_SEARCH_KEYWORDS(host, { keyword }) {
    if (typeof keyword !== "string" || keywords().includes(keyword)) return;
    save(host, [keyword, ...keywords()].slice(0, MAX_KEYWORDS));
  },

  DELETE_FAQ_SEARCH_KEYWORDS(host, { keyword }) {
    const others = keywords().filter((other) => other !== keyword);
    if (others.length < keywords().length) save(host, others);
  },
};
