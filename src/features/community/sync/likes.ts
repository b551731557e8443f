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
import { toastFailure } from "@/ui/popup/explainFailure";

type Likeable = Pick<MomentPost, "id" | "isReactioned" | "reactionCount">;

const reactionTo = (targetId: string) => ({ reactionArgs: { targetId, targetType: "POST" as const } });

const reactions = {
  doReaction: (postId: string) => mutateCommunity(DO_MOMENT_REACTION, reactionTo(postId)),
  unDoReaction: (postId: string) => mutateCommunity(UNDO_MOMENT_REACTION, reactionTo(postId)),
};

function useMomentReaction() {
  return reactions;
}

interface Like {
  isReactioned: boolean;
  reactionCount: number;
}

/** By post, while taps on its heart are unanswered: how many are, and what the server is known to hold. */
const unsettled = new Map<string, { taps: number; held: Like; shown: Like }>();

function announce(targetId: string, actionParam: Like) {
  momentUpdateItemInfoVar({ targetId, action: momentUpdateAction.FOLLOW, actionParam });
}

async function showUntilAnswered(postId: string, before: Like, request: Promise<unknown>) {
  const { isReactioned, reactionCount } = before;
  const wanted = { isReactioned: !isReactioned, reactionCount: reactionCount + (isReactioned ? -1 : 1) };
  const state = unsettled.get(postId) ?? { taps: 0, held: before, shown: before };
  unsettled.set(postId, state);
  state.taps += 1;
  state.shown = wanted;
  announce(postId, wanted);

  if (await request.catch((error) => toastFailure(error))) state.held = wanted;
  state.taps -= 1;
  if (state.taps > 0) return;
  unsettled.delete(postId);
  if (state.held.isReactioned !== state.shown.isReactioned) announce(postId, state.held);
}

/** A like shows at once on every copy of the post, and goes again if the server did not take it. */
export function useMomentFollow({ id, isReactioned, reactionCount }: Likeable) {
  const { doReaction, unDoReaction } = useMomentReaction();

  const onFollow = useCallback(() => {
    if (!requireSignIn()) return;
    if (!isReactioned) playHaptic("rigid");
    const before = { isReactioned: Boolean(isReactioned), reactionCount: reactionCount ?? 0 };
    void showUntilAnswered(id, before, isReactioned ? unDoReaction(id) : doReaction(id));
  }, [id, isReactioned, reactionCount, doReaction, unDoReaction]);

  return { onFollow };
}

/** A copy of the post as it was first given, which from then on follows what is announced. */
export function useUpdateMomentHooks<Post extends Likeable>(first: Post) {
  const [post, setPost] = useState(() => updatedPost(first, momentUpdateItemInfoVar()));
  useEffect(() => onPostUpdate((update) => setPost((copy) => updatedPost(copy, update))), []);
  return { post, setPost, ...useMomentFollow(post) };
}
