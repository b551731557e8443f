import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, Text, View } from "react-native";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import type { MomentPost } from "@/api/graphql/documents/posts";
import {
  BtnMomentListLikeNormal,
  BtnMomentListLikeSelected,
  IconMomentListComment,
  MomontPhotoMore,
} from "@/assets/icons/community";
import { ImgPlaceholderSymbolC } from "@/assets/images/brand";
import { CommentToolTip } from "@/features/community/card/CommentToolTip";
import { useMomentItem } from "@/features/community/card/useMomentItem";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { ImageAvatar } from "@/ui/picture/ImageAvatar";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

interface MomentItemProps {
  item: MomentPost;
  paddingLeft?: number;
  paddingRight?: number;
  /** The screen that contains the list, for analytics. */
  previousScreenName: EnumAmplitudeReferral;
}

/** A post's card in a two-column list. */
export const MomentItem = withErrorBoundary(function MomentItem(props: MomentItemProps) {
  const { item, paddingLeft = 0, paddingRight = 0 } = props;
  const { uploader, commentCount, representComment, isReactioned } = item;
  const { openPost, openComments, openAuthor, like } = useMomentItem(item, props.previousScreenName);

  return (
    <View role="article" style={[styles.card, { paddingLeft, paddingRight }]}>
      <View>
        <PostPhoto post={item} onPress={openPost} />
        <PressArea
          role="switch"
          label="좋아요"
          aria-checked={isReactioned}
          reach={5}
          style={styles.like}
          onPress={like}
        >
          {isReactioned ? (
            <BtnMomentListLikeSelected width={22} />
          ) : (
            <BtnMomentListLikeNormal width={22} color={colors.white} />
          )}
          <Text style={styles.likes}>{Math.max(0, item.reactionCount ?? 0)}</Text>
        </PressArea>
      </View>
      <View style={styles.authorRow}>
        <ImageAvatar size={24} imageUri={uploader?.image} />
        <PressArea role="link" style={styles.author} onPress={openAuthor}>
          <Text numberOfLines={1} style={styles.nickname}>
            {uploader?.nickname}
          </Text>
        </PressArea>
        {commentCount ? (
          <PressArea label={`댓글 ${commentCount}`} reach={6} style={styles.comments} onPress={() => openComments()}>
            <IconMomentListComment width={16} color={colors.gray.gray600} />
            <Text style={styles.commentCount}>{commentCount}</Text>
          </PressArea>
        ) : null}
      </View>
      {representComment?.content ? (
        <CommentToolTip
          comment={representComment.content.replace(/\r?\n/g, " ")}
          onPress={() => openComments(representComment.id)}
        />
      ) : null}
    </View>
  );
});

/** Keeps the white icons visible on a light photo. */
const SHADE_COLORS = ["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0.3)"] as const;

function PostPhoto({ post: { id, type, images, uploader }, onPress }: { post: MomentPost; onPress: () => void }) {
  const [first, second] = images;
  const isReview = type === "BUYER_ITEM_REVIEW";
  const subject = isReview ? "구매 리뷰 사진" : "스타일 사진";
  return (
    <PressArea label={`${uploader?.nickname ?? ""} ${subject}`.trim()} style={styles.frame} onPress={onPress}>
      {first ? (
        <ServerImage source={first.url} recyclingKey={id} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <ImgPlaceholderSymbolC />
      )}
      <View style={styles.tint} />
      <LinearGradient colors={SHADE_COLORS} style={styles.shade} />
      {isReview && <Text style={styles.badge}>구매 리뷰</Text>}
      {second && (
        <View style={styles.more}>
          <MomontPhotoMore width={16} />
        </View>
      )}
    </PressArea>
  );
}

const CARD_WIDTH = screenWidth / 2 - 16;

const styles = StyleSheet.create({
  card: { width: CARD_WIDTH, paddingBottom: 24 },
  frame: {
    height: (CARD_WIDTH * 4) / 3,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 2,
    overflow: "hidden",
  },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.04)" },
  shade: { position: "absolute", left: 0, right: 0, bottom: 0, height: 96 },
  badge: {
    ...fonts.body.m11,
    position: "absolute",
    top: 10,
    left: 8,
    paddingVertical: 3,
    paddingHorizontal: 6,
    color: colors.white,
    backgroundColor: "rgba(0, 0, 0, 0.7)",
  },
  more: { position: "absolute", top: 8, right: 8, padding: 3, borderRadius: 4, backgroundColor: "rgba(0, 0, 0, 0.2)" },
  like: { position: "absolute", right: 4, bottom: 10, width: 40, alignItems: "center", gap: 6 },
  likes: { ...fonts.body.l12, color: colors.white },
  authorRow: { marginTop: 8, flexDirection: "row", alignItems: "center", gap: 6 },
  author: { flex: 1, height: 24, justifyContent: "center" },
  nickname: { ...fonts.body.m13, color: colors.gray.gray900 },
  comments: { flexDirection: "row", alignItems: "center", gap: 2 },
  commentCount: { ...fonts.body.l13, color: colors.gray.gray600 },
});
