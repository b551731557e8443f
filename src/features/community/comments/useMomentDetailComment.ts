import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import {
  CREATE_MOMENT_POST_COMMENT,
  CREATE_MOMENT_SUB_COMMENT,
  type MomentPostDetail,
} from "@/api/graphql/documents/posts";
import { momentContentVar, refreshPostAndComments } from "@/features/community/comments/commentState";
import { requireSignIn, useMomentCheckAvailableUpsertPostAndComment } from "@/features/community/service/permissions";
import { mutateCommunity } from "@/features/community/service/requests";
import { useLogPostEvent } from "@/features/community/useLogPostEvent";
import { needPostsRefresh } from "@/state/messages/community";
import { sayFailed } from "@/ui/popup/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

interface CommentTarget {
  targetType: "POST" | "COMMENT";
  targetId: string;
}

function createComment({ targetType, targetId }: CommentTarget, content: string) {
  return targetType === "POST"
    ? mutateCommunity(CREATE_MOMENT_POST_COMMENT, { createPostCommentArgs: { content, postId: targetId } })
    : mutateCommunity(CREATE_MOMENT_SUB_COMMENT, { createSubCommentArgs: { content, commentId: targetId } });
}

/** Writing a comment or a reply. The field is open for the target that opened it, whatever loads meanwhile. */
export function useMomentDetailComment(post: MomentPostDetail, onPostCommented: () => void) {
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
    const content = momentContentVar();
    log(EnumBrazeEventIds.TapMomentWriteComment);
    close();
    // After a failure the text is still there when the field opens again.
    if (!(await createComment(commentTarget, content).catch(() => undefined))) return sayFailed();
    if (commentTarget.targetType === "POST") onPostCommented();
    refreshPostAndComments(true);
    needPostsRefresh(true);
    if (momentContentVar() === content) momentContentVar("");
  });

  return {
    isOpen: commentTarget !== undefined,
    commentOnPost: () => open({ targetType: "POST", targetId: post.id }),
    answerComment: (targetId: string) => open({ targetType: "COMMENT", targetId }),
    send,
    close,
  };
}
