/*
 * Shows the recommended keywords from the store as chips. Pressing one either searches for its
 * keyword or, if the recommendation has a link, follows the link. This component only reads the
 * list and does not load it.
 */
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { DiscoveryGetKeywordRecommendationResult_KeywordRecommendation as Recommendation } from "@/api/protocol/discovery";
import { KeywordChip, KeywordChipRow } from "@/features/search/keywords/KeywordChipRow";
import type { OnSearch } from "@/features/search/keywords/useOnSearch";
import { useSearchInitial } from "@/features/search/keywords/useSearchInitial";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { hideKeyboard } from "@/platform/keyboard";

/** Recommended keywords from the server. Some open a deep link instead of searching. */
export function SearchRecommendationsKeywords({ onSearch }: { onSearch: OnSearch }) {
  const { recommedScrollRef, searchRecommendationKeywords } = useSearchInitial();
  const { routeDeepLink } = useDeepLinkHandle();
  const logEvent = useLogEvent();
  // Data that has not arrived counts as an empty list, so the row is absent until there are
  // keywords.
  const recommendations = searchRecommendationKeywords.data?.keywordRecommendation ?? [];
  if (recommendations.length === 0) return null;

  // An empty link value counts as no link. onSearch hides the keyboard and logs the tap itself, so
  // the link branch has to do both here, with the same event.
  function follow({ keyword, deepLink }: Recommendation) {
    if (!deepLink?.value) {
      onSearch(keyword, "recommend");
      return;
    }
    logEvent({ event_id: EnumBrazeEventIds.tap_search_recommend, keyword });
    hideKeyboard();
    return routeDeepLink(deepLink.value);
  }

  // The key joins id and keyword, so entries that share only one of them still differ.
  return (
    <KeywordChipRow title="추천 검색어" scroller={recommedScrollRef}>
      {recommendations.map((recommendation) => (
        <KeywordChip
          key={`${recommendation.id} ${recommendation.keyword}`}
          keyword={recommendation.keyword}
          onPress={() => follow(recommendation)}
        />
      ))}
    </KeywordChipRow>
  );
}
