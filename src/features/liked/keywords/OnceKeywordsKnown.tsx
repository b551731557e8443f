import type { PropsWithChildren } from "react";
import { useInterestKeywordsQuery } from "@/features/notifications/useInterestKeywordsQuery";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Spinner } from "@/ui/loading/Spinner";

/** Around what says that the person has no keywords, which is not known before their list has come. */
export function OnceKeywordsKnown({ children }: PropsWithChildren) {
  const { isLoading, isLoadingError, refetch } = useInterestKeywordsQuery({ enabled: false });
  if (isLoading) return <Spinner button />;
  if (!isLoadingError) return children;
  return <FailureNotice message="키워드를 불러오지 못했습니다." onRetry={() => refetch()} />;
}
