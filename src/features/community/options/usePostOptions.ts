import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import type { MomentPostDetail, MomentReply } from "@/api/graphql/documents/posts";
import type { TargetInfo } from "@/features/community/options/rules";
import { requireSignIn } from "@/features/community/service/permissions";
import { playHaptic } from "@/platform/haptics";
import { momentUserLevel } from "@/state/messages/community";
import { userVar } from "@/state/person/session";

/** Whether the signed-in person may edit and delete what this author wrote. */
export function useMayManage(authorId: string | undefined): boolean {
  const userId = useReactiveVar(userVar)?.id;
  const isSuper = useReactiveVar(momentUserLevel) === "SUPER";
  return isSuper || (userId !== undefined && userId === authorId);
}

/** Opens the options of a post or of one of its comments. They keep their target, whatever loads meanwhile. */
export function usePostOptions(post: MomentPostDetail | undefined) {
  const ofPost: TargetInfo = { type: "POST", userId: post?.uploader?.userId };
  const [opened, setOpened] = useState<{ targetInfo: TargetInfo; over?: MomentPostDetail }>();
  const [isVisible, setVisible] = useState(false);

  // Opening the options of one's own comment also offers those of the post, until it is loaded again.
  const lastAuthorId = opened && opened.over === post ? opened.targetInfo.userId : ofPost.userId;
  const isOffered = useMayManage(lastAuthorId);

  function open(targetInfo: TargetInfo) {
    playHaptic("impactLight");
    if (!post || !requireSignIn()) return;
    setOpened({ targetInfo, over: post });
    setVisible(true);
  }

  return {
    isOffered,
    openForPost: () => open(ofPost),
    openForComment: ({ id, uploader, content }: MomentReply) =>
      open({ type: "COMMENT", userId: uploader?.userId, commentId: id, content }),
    sheet: { targetInfo: opened?.targetInfo ?? ofPost, isVisible, onClose: () => setVisible(false) },
  };
}
