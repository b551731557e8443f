import type { PropsWithChildren } from "react";
import { useInterestKeywordsQuery } from "@/features/notifications/useInterestKeywordsQuery";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Spinner } from "@/ui/loading/Spinner";

/** Shows the children only after the keywords are loaded. For the notice that the user has no keywords. */
export function AfterKeywordsLoaded({ children }: PropsWithChildren) {
  const { isLoading, isLoadingError, refetch } = useInterestKeywordsQuery({ enabled: false });
  if (isLoading) return <Spinner button />;
  if (!isLoadingError) return children;
  return <FailureNotice message="키워드를 불러오지 못했습니다." onRetry={() => refetch()} />;
}
