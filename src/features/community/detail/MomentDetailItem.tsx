import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { MomentPostDetail, MomentReply, PostAndComments } from "@/api/graphql/documents/posts";
import { MomentDetailComment } from "@/features/community/comments/MomentDetailComment";
import { MomentDetailCommentList } from "@/features/community/comments/MomentDetailCommentList";
import { MomentDetailCommentTextField } from "@/features/community/comments/MomentDetailCommentTextField";
import { useMomentDetailComment } from "@/features/community/comments/useMomentDetailComment";
import { MomentDetailCategoryList } from "@/features/community/detail/MomentDetailCategoryList";
import { MomentDetailContent } from "@/features/community/detail/MomentDetailContent";
import { MomentDetailItemHeader } from "@/features/community/detail/MomentDetailItemHeader";
import { MomentDetailRecommendItemList } from "@/features/community/detail/MomentDetailRecommendItemList";
import { MomentDetailSwiperList } from "@/features/community/detail/MomentDetailSwiperList";
import { useCommentScroll } from "@/features/community/detail/useCommentScroll";
import { loadMomentUserLevel } from "@/features/community/service/permissions";
import { useUpdateMomentHooks } from "@/features/community/sync/likes";
import { useLogPostEvent } from "@/features/community/useLogPostEvent";
import { Sections } from "@/ui/failure/Sections";

interface MomentDetailItemProps {
  data: PostAndComments;
  goToComment?: boolean;
  commentId?: string;
  onCommentOptions: (comment: MomentReply) => void;
}

/** A post with its comments. Below it is the bar, or the comment field while the user writes. */
export function MomentDetailItem({ data, goToComment = false, commentId, onCommentOptions }: MomentDetailItemProps) {
  const { getPost: post, listMainComments: comments } = data;
  const { post: likes, onFollow } = useUpdateMomentHooks(post);
  const scroll = useCommentScroll(goToComment, comments?.find(({ id }) => id === commentId)?.id);
  const commentField = useMomentDetailComment(data, scroll.scrollToNewComment);
  usePostVisit(post);

  return (
    <>
      <ScrollView {...scroll.viewProps}>
        <Sections subject={post}>
          <MomentDetailItemHeader post={post} />
          <MomentDetailSwiperList post={post} isLiked={likes.isReactioned} onLike={onFollow} />
          <View style={styles.about}>
            <MomentDetailContent content={post.content ?? ""} viewCount={post.viewCount ?? 0} />
            <View style={styles.worn}>
              {post.itemModels?.map((items) => (
                <MomentDetailCategoryList key={items.categoryId} items={items} post={post} />
              ))}
            </View>
            <MomentDetailRecommendItemList post={post} />
          </View>
          {comments && (
            <MomentDetailCommentList
              items={comments}
              post={post}
              onLayout={scroll.onSectionLayout}
              onCommentLayout={scroll.onCommentLayout}
              onReply={commentField.replyToComment}
              onOptions={onCommentOptions}
            />
          )}
        </Sections>
      </ScrollView>
      {commentField.isOpen ? (
        <MomentDetailCommentTextField {...commentField} />
      ) : (
        <MomentDetailComment item={post} likes={likes} onPress={commentField.commentOnPost} onLike={onFollow} />
      )}
    </>
  );
}

function usePostVisit(post: MomentPostDetail) {
  const logEvent = useLogEvent();
  const log = useLogPostEvent(post);

  useEffect(() => {
    logEvent({ event_id: EnumBrazeEventIds.ViewMomentMain });
    void loadMomentUserLevel();
    log(EnumBrazeEventIds.ViewMomentPostDetail);
  }, [logEvent, log]);
}

const styles = StyleSheet.create({ about: { paddingBottom: 20 }, worn: { paddingBottom: 10 } });
