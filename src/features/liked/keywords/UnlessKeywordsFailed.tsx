import type { PropsWithChildren } from "react";
import { useInterestKeywordsQuery } from "@/features/notifications/useInterestKeywordsQuery";
import { FailureNotice } from "@/ui/failure/FailureNotice";

/** Around what says that the person has no keywords, which is not known while their list cannot be had. */
export function UnlessKeywordsFailed({ children }: PropsWithChildren) {
  const { isLoadingError, refetch } = useInterestKeywordsQuery({ enabled: false });
  if (!isLoadingError) return children;
  return <FailureNotice message="키워드를 불러오지 못했습니다." onRetry={() => refetch()} />;
}
