import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { useInterestKeywordsQuery } from "@/features/notifications/useInterestKeywordsQuery";
import { handleKeywordListVar } from "@/state/notifications";
import { userVar } from "@/state/session";

/** Keeps the list of the person's alarm words equal to what the server says. Visitors have none. */
export function useGetKeywordSetting() {
  const isSignedIn = Boolean(useReactiveVar(userVar)?.id);
  const { data } = useInterestKeywordsQuery({ enabled: isSignedIn });

  useEffect(() => {
    const entries = data?.keywordNotifications ?? [];
    handleKeywordListVar(entries.map(({ keyword }) => keyword));
  }, [data]);
}
