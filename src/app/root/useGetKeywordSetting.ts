import { useEffect } from "react";
import { useOwnKeywords } from "@/features/notifications/keywordAlarm/useOwnKeywords";
import { handleKeywordListVar } from "@/state/messages/notifications";

/** Keeps the list of the person's alarm words equal to what the server says. Visitors have none. */
export function useGetKeywordSetting() {
  const keywords = useOwnKeywords();

  useEffect(() => {
    handleKeywordListVar(keywords.map(({ keyword }) => keyword));
  }, [keywords]);
}
