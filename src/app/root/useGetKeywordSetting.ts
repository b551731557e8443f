import { useEffect } from "react";
import { useOwnKeywords } from "@/features/notifications/keywordAlarm/useOwnKeywords";
import { handleKeywordListVar } from "@/state/messages/notifications";

/** Copies the user's alarm keywords into the shared state. Visitors have none. */
export function useGetKeywordSetting() {
  const keywords = useOwnKeywords();

  useEffect(() => {
    handleKeywordListVar(keywords.map(({ keyword }) => keyword));
  }, [keywords]);
}
