import { ScrollView, StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { MomentPostDetail } from "@/api/graphql/documents/posts";
import { useLogPostEvent } from "@/features/community/useLogPostEvent";
import { useOpenPost } from "@/features/community/useOpenPost";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";
import { useTapGuard } from "@/ui/timing/useTapGuard";

/** Other posts that show the same items. */
export function MomentDetailRecommendItemList({ post }: { post: MomentPostDetail }) {
  const log = useLogPostEvent(post);
  const guard = useTapGuard();
  const openPost = useOpenPost();
  const others = post.featuredPosts.filter(({ id }) => id !== post.id);
  if (others.length === 0) return null;

  function open(postId: string) {
    log(EnumBrazeEventIds.TapOtherMomentPost, { landing: postId });
    guard(() => openPost({ postId, goToComment: false }));
  }

  return (
    <View>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          착용 아이템의 다른 스타일
        </Text>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {others.map(({ id, images }, index) => (
          <PressArea key={id} label={`스타일 사진 ${index + 1}`} onPress={() => open(id)}>
            <ServerImage source={images[0]?.url} contentFit="cover" style={styles.tile} />
          </PressArea>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    marginHorizontal: 16,
    paddingTop: 20,
    paddingBottom: 12,
    borderTopWidth: 1,
    borderTopColor: colors.gray.gray300,
  },
  title: { ...fonts.body.b16, color: colors.gray.gray900 },
  tiles: { gap: 8, paddingHorizontal: 20 },
  tile: { width: 120, height: 160, borderRadius: 2 },
});
