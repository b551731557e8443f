import { type LayoutChangeEvent, StyleSheet, Text, View } from "react-native";
import type { MomentComment, MomentPostDetail, MomentReply } from "@/api/graphql/documents/posts";
import { MomentDetailCommentItem } from "@/features/community/comments/MomentDetailCommentItem";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

interface Props {
  items: readonly MomentComment[];
  post: MomentPostDetail;
  onLayout: (event: LayoutChangeEvent) => void;
  /** Reports the position of a main comment within the section. */
  onCommentLayout: (event: LayoutChangeEvent, commentId: string) => void;
  /** Replies have only one level, so a reply to a reply belongs to the main comment. */
  onReply: (mainCommentId: string) => void;
  onOptions: (comment: MomentReply) => void;
}

export function MomentDetailCommentList({ items, post, onLayout, onCommentLayout, onReply, onOptions }: Props) {
  return (
    <View style={styles.section} onLayout={onLayout}>
      <Text role="heading" style={styles.heading}>
        댓글 {post.commentCount ?? 0}
      </Text>
      {items.length === 0 && <Text style={styles.empty}>{"댓글이 없습니다.\n첫 댓글을 남겨보세요."}</Text>}
      {items.map((main) => (
        <View key={main.id} role="list" onLayout={(event) => onCommentLayout(event, main.id)}>
          {[main, ...main.listSubComments].map((comment) => (
            <MomentDetailCommentItem
              key={comment.id}
              comment={comment}
              isReply={comment !== main}
              postUploaderId={post.uploader?.userId}
              onReply={() => onReply(main.id)}
              onOptions={() => onOptions(comment)}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: 32 },
  heading: {
    ...fonts.body.b16,
    paddingTop: 20,
    paddingBottom: 12,
    paddingHorizontal: 16,
    borderTopWidth: 8,
    borderTopColor: colors.gray.gray200,
    color: colors.gray.gray900,
  },
  empty: { ...fonts.body.l14, paddingVertical: 60, textAlign: "center", color: colors.gray.gray500 },
});
