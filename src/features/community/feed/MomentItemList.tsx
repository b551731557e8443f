import { StyleSheet, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { PostGrid } from "@/features/community/card/PostGrid";
import { StyleListLoading } from "@/features/community/card/StyleListLoading";
import { MomentBanner } from "@/features/community/feed/MomentBanner";
import { useFeedPosts } from "@/features/community/feed/useFeedPosts";
import { MomentFilterSearch } from "@/features/community/filter/MomentFilterSearch";
import { MomentFilterSheets, useFilterSheet } from "@/features/community/filter/MomentFilterSheets";
import { screenHeight } from "@/tokens/screenSize";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Placeholder } from "@/ui/layout/Placeholder";

/** The feed's posts and filter chips. The chips' sheets are outside the list, because a new filter unmounts it. */
export function MomentItemList() {
  const posts = useFeedPosts();
  const sheet = useFilterSheet();
  const isLoadingFirstPage = posts.isLoading || (posts.isFetching && !posts.isLoadingMore);

  return (
    <>
      {isLoadingFirstPage ? (
        <StyleListLoading isStyleScreen />
      ) : (
        <PostGrid
          list={posts}
          previousScreenName={EnumAmplitudeReferral.MomentHome}
          ListHeaderComponent={
            <>
              <MomentFilterSearch onOpen={sheet.open} />
              <MomentBanner />
            </>
          }
          ListEmptyComponent={
            posts.hasFailed ? (
              <FailureNotice message="스타일을 불러오지 못했습니다." style={styles.empty} onRetry={posts.reload} />
            ) : (
              PlaceHolderText
            )
          }
        />
      )}
      <MomentFilterSheets shown={sheet.shown} onClose={sheet.close} />
    </>
  );
}

function PlaceHolderText() {
  return (
    <View style={styles.empty}>
      <Placeholder message="검색 결과가 없습니다." />
    </View>
  );
}

const styles = StyleSheet.create({ empty: { height: screenHeight - 345 } });
