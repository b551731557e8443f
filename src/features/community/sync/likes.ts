import { useCallback, useEffect, useState } from "react";
import { DO_MOMENT_REACTION, type MomentPost, UNDO_MOMENT_REACTION } from "@/api/graphql/documents/posts";
import { requireSignIn } from "@/features/community/service/permissions";
import { mutateCommunity } from "@/features/community/service/requests";
import {
  momentUpdateAction,
  momentUpdateItemInfoVar,
  onPostUpdate,
  updatedPost,
} from "@/features/community/sync/postUpdates";
import { playHaptic } from "@/platform/haptics";

type Likeable = Pick<MomentPost, "id" | "isReactioned" | "reactionCount">;

const reactionTo = (targetId: string) => ({ reactionArgs: { targetId, targetType: "POST" as const } });

const reactions = {
  doReaction: (postId: string) => mutateCommunity(DO_MOMENT_REACTION, reactionTo(postId)),
  unDoReaction: (postId: string) => mutateCommunity(UNDO_MOMENT_REACTION, reactionTo(postId)),
};

export function useMomentReaction() {
  return reactions;
}

/** A like shows at once on every copy of the post, and stays whatever the server answers. */
export function useMomentFollow({ id, isReactioned, reactionCount }: Likeable) {
  const { doReaction, unDoReaction } = useMomentReaction();

  const onFollow = useCallback(() => {
    if (!requireSignIn()) return;
    if (!isReactioned) playHaptic("rigid");
    (isReactioned ? unDoReaction(id) : doReaction(id)).catch(() => undefined);
    momentUpdateItemInfoVar({
      targetId: id,
      action: momentUpdateAction.FOLLOW,
      actionParam: { isReactioned: !isReactioned, reactionCount: (reactionCount ?? 0) + (isReactioned ? -1 : 1) },
    });
  }, [id, isReactioned, reactionCount, doReaction, unDoReaction]);

  return { onFollow };
}

/** A copy of the post as it was first given, which from then on follows what is announced. */
export function useUpdateMomentHooks<Post extends Likeable>(first: Post) {
  const [post, setPost] = useState(() => updatedPost(first, momentUpdateItemInfoVar()));
  useEffect(() => onPostUpdate((update) => setPost((copy) => updatedPost(copy, update))), []);
  return { post, setPost, ...useMomentFollow(post) };
}
