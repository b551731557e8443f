import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { MomentPostDetail } from "@/api/graphql/documents/posts";
import {
  BtnMomentDetailComment,
  BtnMomentDetailLikeNormal,
  BtnMomentDetailLikeSelected,
} from "@/assets/icons/community";
import { useLogPostEvent } from "@/features/community/useLogPostEvent";
import { needToScrollToComment } from "@/state/messages/community";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface Props {
  item: MomentPostDetail;
  likes: Pick<MomentPostDetail, "isReactioned" | "reactionCount">;
  /** Called when the user presses the placeholder of the comment field. */
  onPress: () => void;
  onLike: () => void;
}

/** The bar below a post: comment field, comment count and like button. */
export function MomentDetailComment({ item, likes, onPress, onLike }: Props) {
  const log = useLogPostEvent(item);

  function like() {
    log(EnumBrazeEventIds.TapMomentPostHeart);
    onLike();
  }

  return (
    <View style={styles.bar}>
      <PressArea reach={{ top: 30, bottom: 18, left: 16 }} style={styles.prompt} onPress={onPress}>
        <Text style={styles.promptText}>댓글을 입력해 주세요.</Text>
      </PressArea>
      <PressArea
        label={`댓글 ${item.commentCount ?? 0}개 보기`}
        style={styles.counter}
        onPress={() => needToScrollToComment(true)}
      >
        <BtnMomentDetailComment width={26} height={22} />
        <Text style={styles.count}>{item.commentCount ?? 0}</Text>
      </PressArea>
      <PressArea role="switch" label="좋아요" aria-checked={likes.isReactioned} style={styles.counter} onPress={like}>
        {likes.isReactioned ? <BtnMomentDetailLikeSelected /> : <BtnMomentDetailLikeNormal />}
        <Text style={styles.count}>{Math.max(0, likes.reactionCount ?? 0)}</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 58,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 16,
    paddingRight: 8,
    borderTopWidth: 1,
    borderTopColor: colors.gray.gray300,
    backgroundColor: colors.white,
  },
  prompt: { flex: 1 },
  promptText: { ...fonts.body.l15, color: colors.context.placeholder },
  counter: { width: 46, height: 48, alignItems: "center", justifyContent: "center", gap: 2 },
  count: { ...fonts.body.m11, color: colors.gray.gray800 },
});
