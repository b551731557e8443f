import { useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { PostAndComments } from "@/api/graphql/documents/posts";
import { refreshPostAndComments } from "@/features/community/comments/commentState";
import { createComment, type NewComment } from "@/features/community/comments/createComment";
import { requireSignIn, useMomentCheckAvailableUpsertPostAndComment } from "@/features/community/service/permissions";
import { useLogPostEvent } from "@/features/community/useLogPostEvent";
import { needPostsRefresh } from "@/state/messages/community";
import { rememberUser } from "@/state/user/session";
import { useTypedText } from "@/state/writing/typedText";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { showSpinnerUntilDone } from "@/ui/overlay/spinner/backgroundWork";
import { showRequestFailedToast } from "@/ui/overlay/toast/toast";
import { createLatestCheck } from "@/ui/timing/createLatestCheck";
import { sendInOrder } from "@/ui/timing/sendInOrder";

interface CommentTarget {
  /** The comment to reply to. Absent for a comment on the post. */
  mainCommentId?: string;
}

/** The state of the comment field. The open field keeps its target when the post is loaded again. */
export function useMomentDetailComment(
  { getPost: post, listMainComments }: PostAndComments,
  onPostCommented: () => void,
) {
  const { text, setText, sendText } = useTypedText(`comments/${post.id}`);
  const [commentTarget, setCommentTarget] = useState<CommentTarget>();
  const { checkAvailableUpsertPostAndComment } = useMomentCheckAvailableUpsertPostAndComment();
  const watchScreen = useWatchScreen();
  const log = useLogPostEvent(post);
  const close = () => setCommentTarget(undefined);

  const [beginOpening] = useState(createLatestCheck);
  async function open(target: CommentTarget) {
    const isLatest = beginOpening();
    const isStillInFront = watchScreen();
    const mayWrite = requireSignIn() && (await checkAvailableUpsertPostAndComment());
    if (mayWrite && isLatest() && isStillInFront()) setCommentTarget(target);
  }

  async function create(comment: NewComment): Promise<boolean> {
    const isSameUser = rememberUser();
    const isCreated = await createComment(comment, listMainComments);
    if (!isCreated) {
      if (isSameUser()) showRequestFailedToast();
      return false;
    }
    if (!comment.mainCommentId) onPostCommented();
    refreshPostAndComments(true);
    needPostsRefresh(true);
    return true;
  }

  function send() {
    if (!commentTarget) return;
    log(EnumBrazeEventIds.TapMomentWriteComment);
    close();
    const sending = sendText((content) =>
      sendInOrder(`comments/${post.id}`, () => create({ postId: post.id, ...commentTarget, content })),
    );
    showSpinnerUntilDone(sending, watchScreen());
  }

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
