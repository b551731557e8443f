import { StyleSheet, View } from "react-native";
import type { PagedList } from "@/state/serverLists/usePagedList";
import { LoadingDots } from "@/ui/button/LoadingDots";
import { FailureNotice } from "@/ui/failure/FailureNotice";

type NextPageFooterProps = Pick<PagedList<unknown>, "isLoadingMore" | "hasNextPageFailed" | "loadMore">;

/** The footer of a paged list: shows that the next page is loading or has failed. */
export function NextPageFooter({ isLoadingMore, hasNextPageFailed, loadMore }: NextPageFooterProps) {
  if (hasNextPageFailed)
    return <FailureNotice message="더 불러오지 못했습니다." onRetry={loadMore} isInline style={styles.failure} />;
  if (!isLoadingMore) return null;
  return (
    <View style={styles.loading}>
      <LoadingDots width={40} />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { height: 60, alignItems: "center", justifyContent: "center" },
  failure: { paddingHorizontal: 20 },
});
