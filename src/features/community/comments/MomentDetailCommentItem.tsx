import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, Text, View } from "react-native";
import type { MomentReply } from "@/api/graphql/documents/posts";
import { BtnMomentDetailOption } from "@/assets/icons/community";
import { useMomentDetailMoveHooks } from "@/features/community/useMomentDetailMoveHooks";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { convertTimestampToTimeFormatForMoment } from "@/ui/format/time";
import { ImageAvatar } from "@/ui/picture/ImageAvatar";
import { PressArea } from "@/ui/press/PressArea";
import { useTapGuard } from "@/ui/timing/useTapGuard";

interface Props {
  comment: MomentReply;
  isReply: boolean;
  postUploaderId?: string;
  onReply: () => void;
  onOptions: () => void;
}

export const MomentDetailCommentItem = withErrorBoundary(function MomentDetailCommentItem({
  comment,
  isReply,
  postUploaderId,
  onReply,
  onOptions,
}: Props) {
  const { userId, nickname, image } = comment.uploader ?? {};
  const isWrittenBy = (personId: string | undefined) => userId !== undefined && userId === personId;
  const isOwn = isWrittenBy(useReactiveVar(userVar)?.id);
  const isPublished = comment.status === "PUBLISHED";
  const { goToUserProfile } = useMomentDetailMoveHooks();
  const guard = useTapGuard();

  return (
    <View role="listitem" style={[styles.row, isReply && styles.reply, isOwn && styles.own]}>
      <ImageAvatar
        size={34}
        imageUri={image}
        noCache={isReply}
        label={`${nickname ?? ""} 프로필`}
        onClick={() => guard(() => goToUserProfile(userId))}
      />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.nickname}>
            {nickname}
          </Text>
          {isWrittenBy(postUploaderId) && (
            <View style={styles.authorMark}>
              <Text style={styles.author}>작성자</Text>
            </View>
          )}
          {isOwn && isPublished && (
            <PressArea label="댓글 옵션" reach={10} style={styles.options} onPress={onOptions}>
              <BtnMomentDetailOption width={18} strokeWidth={-0.6} color={colors.gray.gray600} />
            </PressArea>
          )}
        </View>
        <Text style={[styles.content, !isPublished && styles.gone]}>
          {isPublished ? comment.content : "삭제된 댓글입니다."}
        </Text>
        <View style={styles.foot}>
          <Text style={styles.age}>{convertTimestampToTimeFormatForMoment(comment.createdAt)}</Text>
          <View style={styles.dot} />
          <PressArea reach={8} onPress={onReply}>
            <Text style={styles.answer}>답글쓰기</Text>
          </PressArea>
        </View>
      </View>
    </View>
  );
});

const { gray } = colors;

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8, paddingVertical: 8, paddingLeft: 16, paddingRight: 20 },
  reply: { paddingLeft: 56 },
  own: { backgroundColor: gray.gray200 },
  texts: { flex: 1 },
  head: { flexDirection: "row", alignItems: "center", gap: 4 },
  nickname: { ...fonts.label.semiBold14, flexShrink: 1, color: gray.gray900 },
  authorMark: { width: 36, alignItems: "center", paddingVertical: 1, borderRadius: 8, backgroundColor: gray.gray900 },
  author: { ...fonts.menu.b09, color: colors.white },
  options: { marginLeft: 16 },
  content: { ...fonts.body.l15, marginTop: 2, color: gray.gray900 },
  gone: { color: gray.gray500 },
  foot: { flexDirection: "row", alignItems: "center", gap: 6, marginTop: 6 },
  age: { ...fonts.body.l12, color: gray.gray600 },
  dot: { width: 2, height: 2, borderRadius: 1, backgroundColor: gray.gray500 },
  answer: { ...fonts.body.b12, color: gray.gray600 },
});
