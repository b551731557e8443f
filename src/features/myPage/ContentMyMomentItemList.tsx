import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, Text, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { PostGrid } from "@/features/community/card/PostGrid";
import { StyleListLoading } from "@/features/community/card/StyleListLoading";
import { useReloadOnRequest } from "@/features/community/sync/useReloadOnRequest";
import { useUserPosts } from "@/features/community/sync/useUserPosts";
import { needMyPostsRefresh } from "@/state/messages/community";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FailureNotice } from "@/ui/failure/FailureNotice";

/** The user's own posts. */
export function ContentMyMomentItemList() {
  const list = useUserPosts(useReactiveVar(userVar)?.id);
  useReloadOnRequest(needMyPostsRefresh, list.reload);

  if (list.isLoading) return <StyleListLoading />;
  if (list.hasFailed) return <FailureNotice message="스타일을 불러오지 못했습니다." onRetry={list.reload} />;
  return (
    <View style={styles.box}>
      <PostGrid
        list={list}
        nestedScrollEnabled
        previousScreenName={EnumAmplitudeReferral.MyMain}
        contentContainerStyle={styles.posts}
        ListEmptyComponent={
          <Text style={styles.none}>{"스타일이 없습니다.\n아래 버튼을 눌러 첫 스타일을 등록해보세요."}</Text>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  posts: { paddingTop: 16, paddingBottom: 72 },
  none: { ...fonts.body.l14, marginTop: 160, textAlign: "center", color: colors.gray.gray600 },
});
