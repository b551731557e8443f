import { useCallback, useEffect, useState } from "react";
import { DO_MOMENT_REACTION, type MomentPost, UNDO_MOMENT_REACTION } from "@/api/graphql/documents/posts";
import { requireSignIn } from "@/features/community/service/permissions";
import { mutateCommunity } from "@/features/community/service/requests";
import {
  applyUpdate,
  momentUpdateAction,
  momentUpdateItemInfoVar,
  subscribeToPostUpdates,
} from "@/features/community/sync/postUpdates";
import { playHaptic } from "@/platform/haptics";
import { onSignOut } from "@/session/signOut";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { sendInOrder } from "@/ui/timing/sendInOrder";

type Likeable = Pick<MomentPost, "id" | "isReactioned" | "reactionCount">;

const toReactionVariables = (targetId: string) => ({ reactionArgs: { targetId, targetType: "POST" as const } });

const reactions = {
  doReaction: (postId: string) => mutateCommunity(DO_MOMENT_REACTION, toReactionVariables(postId)),
  unDoReaction: (postId: string) => mutateCommunity(UNDO_MOMENT_REACTION, toReactionVariables(postId)),
};

function useMomentReaction() {
  return reactions;
}

interface Like {
  isReactioned: boolean;
  reactionCount: number;
}

/** The posts with unanswered like requests: how many there are, and the state that the server has confirmed. */
const pendingLikes = new Map<string, { pendingRequests: number; confirmed: Like; shown: Like }>();

// The next user does not get the hearts of the last one.
onSignOut(() => pendingLikes.clear());

/** Returns the post with the like that is being sent, because the server may not have had it when the post was read. */
export function withPendingLike<Post extends Likeable>(post: Post): Post {
  return { ...post, ...pendingLikes.get(post.id)?.shown };
}

function announceLike(targetId: string, actionParam: Like) {
  momentUpdateItemInfoVar({ targetId, action: momentUpdateAction.FOLLOW, actionParam });
}

/** Sends the like after the earlier ones of the post, because the last one counts. */
async function showLikeWhileSending(postId: string, before: Like, send: () => Promise<unknown>) {
  const { isReactioned, reactionCount } = before;
  const next = { isReactioned: !isReactioned, reactionCount: reactionCount + (isReactioned ? -1 : 1) };
  const state = pendingLikes.get(postId) ?? { pendingRequests: 0, confirmed: before, shown: before };
  pendingLikes.set(postId, state);
  state.pendingRequests += 1;
  state.shown = next;
  announceLike(postId, next);

  if (await sendInOrder(`like/${postId}`, send).catch((error) => showFailureToast(error))) state.confirmed = next;
  state.pendingRequests -= 1;
  if (state.pendingRequests > 0 || pendingLikes.get(postId) !== state) return;
  pendingLikes.delete(postId);
  if (state.confirmed.isReactioned !== state.shown.isReactioned) announceLike(postId, state.confirmed);
}

/** Shows a like at once on every copy of the post, and takes it back if the request fails. */
export function useMomentFollow({ id, isReactioned, reactionCount }: Likeable) {
  const { doReaction, unDoReaction } = useMomentReaction();

  const onFollow = useCallback(() => {
    if (!requireSignIn()) return;
    if (!isReactioned) playHaptic("rigid");
    const before = { isReactioned: Boolean(isReactioned), reactionCount: reactionCount ?? 0 };
    void showLikeWhileSending(id, before, () => (isReactioned ? unDoReaction(id) : doReaction(id)));
  }, [id, isReactioned, reactionCount, doReaction, unDoReaction]);

  return { onFollow };
}

/** Returns a copy of the post that applies all later updates. Ignores later values of `initialPost`. */
export function useUpdateMomentHooks<Post extends Likeable>(initialPost: Post) {
  const [post, setPost] = useState(() => applyUpdate(initialPost, momentUpdateItemInfoVar()));
  useEffect(() => subscribeToPostUpdates((update) => setPost((copy) => applyUpdate(copy, update))), []);
  return { post, setPost, ...useMomentFollow(post) };
}
