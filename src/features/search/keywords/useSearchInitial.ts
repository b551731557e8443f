/*
 * Gives the keyword rows their lists, their scroll refs and the handlers that delete recent
 * keywords. The lists are shared through the store, while each component that calls the hook gets
 * its own refs. The handlers hide the keyboard and leave the change of store and storage to
 * recentKeywords.
 */
import { useRef } from "react";
import type { ScrollView } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { removeAllRecentKeywords, removeRecentKeyword } from "@/features/search/keywords/recentKeywords";
import { hideKeyboard } from "@/platform/keyboard";
import { selectSearchRecentKeywords, selectSearchRecommendationKeywords, useAppSelector } from "@/state/store";
import { ask } from "@/ui/overlay/popup/ask";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

/**
 * Created once for the module, so each render passes the same selector function.
 */
const recentKeywords = selectSearchRecentKeywords();
const recommendationKeywords = selectSearchRecommendationKeywords();

/** The recent and recommended keywords. */
export function useSearchInitial() {
  const scrollRef = useRef<ScrollView>(null);
  const recommedScrollRef = useRef<ScrollView>(null);
  const searchRecentKeywords = useAppSelector(recentKeywords);
  const searchRecommendationKeywords = useAppSelector(recommendationKeywords);
  const logEvent = useLogEvent();

  function deleteSearchRecentKeyword(keyword: string) {
    hideKeyboard();
    removeRecentKeyword(keyword);
  }

  // Nothing is logged or removed unless the question is confirmed. The toast comes last, when the
  // list is already empty.
  async function deleteAllSearchRecentKeywords() {
    hideKeyboard();
    if (!(await ask({ text: "최근 검색어를\n모두 삭제하시겠습니까?" }, "confirm"))) return;
    logEvent({ event_id: EnumBrazeEventIds.TapDeleteSearchHistory, screen: EnumAmplitudeReferral.SearchPage });
    removeAllRecentKeywords();
    handleOpenToastMessage("최근 검색어가 모두 삭제되었습니다.");
  }

  return {
    scrollRef,
    recommedScrollRef,
    searchRecentKeywords,
    searchRecommendationKeywords,
    deleteSearchRecentKeyword,
    deleteAllSearchRecentKeywords,
  };
}
