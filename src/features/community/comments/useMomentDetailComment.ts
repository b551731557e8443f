import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { PostAndComments } from "@/api/graphql/documents/posts";
import { refreshPostAndComments } from "@/features/community/comments/commentState";
import { createComment } from "@/features/community/comments/createComment";
import { requireSignIn, useMomentCheckAvailableUpsertPostAndComment } from "@/features/community/service/permissions";
import { useLogPostEvent } from "@/features/community/useLogPostEvent";
import { needPostsRefresh } from "@/state/messages/community";
import { useTypedText } from "@/state/writing/typedText";
import { showRequestFailedToast } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

interface CommentTarget {
  /** The comment to reply to. Absent for a comment on the post. */
  mainCommentId?: string;
}

/** The state of the comment field. The open field keeps its target when the post is loaded again. */
export function useMomentDetailComment(
  { getPost: post, listMainComments }: PostAndComments,
  onPostCommented: () => void,
) {
  const { text, setText, clearSent } = useTypedText(`comments/${post.id}`);
  const [commentTarget, setCommentTarget] = useState<CommentTarget>();
  const { checkAvailableUpsertPostAndComment } = useMomentCheckAvailableUpsertPostAndComment();
  const navigation = useNavigation();
  const log = useLogPostEvent(post);
  const close = () => setCommentTarget(undefined);

  async function open(target: CommentTarget) {
    const mayWrite = requireSignIn() && (await checkAvailableUpsertPostAndComment());
    if (mayWrite && navigation.isFocused()) setCommentTarget(target);
  }

  const [send] = useSendOnce(async () => {
    if (!commentTarget) return;
    const comment = { postId: post.id, ...commentTarget, content: text };
    log(EnumBrazeEventIds.TapMomentWriteComment);
    close();
    // After a failure, the text is kept for a retry.
    if (!(await createComment(comment, listMainComments))) return showRequestFailedToast();
    if (!comment.mainCommentId) onPostCommented();
    refreshPostAndComments(true);
    needPostsRefresh(true);
    clearSent(comment.content);
  });

  return {
    isOpen: commentTarget !== undefined,
    text,
    setText,
    commentOnPost: () => open({}),
    replyToComment: (mainCommentId: string) => open({ mainCommentId }),
    send,
    close,
  };
}
