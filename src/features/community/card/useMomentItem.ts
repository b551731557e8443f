import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import type { MomentPost } from "@/api/graphql/documents/posts";
import { useMomentFollow } from "@/features/community/sync/likes";
import { useMomentDetailMoveHooks } from "@/features/community/useMomentDetailMoveHooks";
import { useOpenPost } from "@/features/community/useOpenPost";
import { useTapGuard } from "@/ui/timing/useTapGuard";

export function useMomentItem(post: MomentPost, screen: EnumAmplitudeReferral) {
  const logEvent = useLogEvent();
  const guard = useTapGuard();
  const open = useOpenPost();
  const { goToUserProfile } = useMomentDetailMoveHooks();
  const { onFollow } = useMomentFollow(post);
  const postId = post.id;
  const authorId = post.uploader?.userId;

  return {
    openPost() {
      logEvent({ event_id: EnumBrazeEventIds.TapMomentPostThumbnail, screen });
      guard(() => open({ postId, goToComment: false }));
    },
    openComments: (commentId?: string) =>
      guard(() => open({ postId, goToComment: true, ...(commentId && { commentId }) })),
    openAuthor: () => guard(() => goToUserProfile(authorId)),
    like() {
      logEvent({ event_id: EnumBrazeEventIds.TapMomentPostHeart, screen, writer_id: authorId, post_id: postId });
      onFollow();
    },
  };
}
