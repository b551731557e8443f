import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import type { MomentPostDetail, MomentReply } from "@/api/graphql/documents/posts";
import type { TargetInfo } from "@/features/community/options/rules";
import { requireSignIn } from "@/features/community/service/permissions";
import { playHaptic } from "@/platform/haptics";
import { momentUserLevel } from "@/state/messages/community";
import { userVar } from "@/state/user/session";

/** True if the user may edit and delete what this author has written. */
export function useCanManage(authorId: string | undefined): boolean {
  const userId = useReactiveVar(userVar)?.id;
  const isSuper = useReactiveVar(momentUserLevel) === "SUPER";
  return isSuper || (userId !== undefined && userId === authorId);
}

/** The options of a post and its comments. The open sheet keeps its target when the post is loaded again. */
export function usePostOptions(post: MomentPostDetail | undefined) {
  const postTarget: TargetInfo = { type: "POST", userId: post?.uploader?.userId };
  const [opened, setOpened] = useState<{ targetInfo: TargetInfo; post: MomentPostDetail }>();
  const [isVisible, setVisible] = useState(false);

  // Opening the options of the user's own comment also enables those of the post, until it is loaded again.
  const authorId = opened && opened.post === post ? opened.targetInfo.userId : postTarget.userId;
  const canManage = useCanManage(authorId);

  function open(targetInfo: TargetInfo) {
    playHaptic("impactLight");
    if (!post || !requireSignIn()) return;
    setOpened({ targetInfo, post });
    setVisible(true);
  }

  return {
    canManage,
    openForPost: () => open(postTarget),
    openForComment: ({ id, uploader, content }: MomentReply) =>
      open({ type: "COMMENT", userId: uploader?.userId, commentId: id, content }),
    sheet: { targetInfo: opened?.targetInfo ?? postTarget, isVisible, onClose: () => setVisible(false) },
  };
}
