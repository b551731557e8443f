import type { ApolloCache } from "@apollo/client";
import { useMutation, useQuery } from "@apollo/client/react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import {
  USER_FOLLOW_DESIGNER,
  USER_GET_DESIGNER,
  USER_SEARCH_DESIGNERS,
  USER_UNFOLLOW_DESIGNER,
} from "@/api/graphql/documents/designer";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { createWishes } from "@/ui/timing/createWishes";

interface BrandFollowOptions {
  designerId?: string;
}

const wishes = createWishes();

/** Updates the follow state in all cached queries. */
function updateCachedFollow(cache: ApolloCache, designerId: string, isFollowed: boolean) {
  cache.updateQuery(
    { query: USER_SEARCH_DESIGNERS },
    (cached) =>
      cached && {
        ...cached,
        userListDesigners: cached.userListDesigners.map((designer) =>
          designer.id === designerId ? { ...designer, isFollowed } : designer,
        ),
      },
  );
  cache.updateQuery(
    { query: USER_GET_DESIGNER, variables: { userGetDesignerInput: { designerId } } },
    (cached) =>
      cached?.userGetDesigner && {
        ...cached,
        userGetDesigner: {
          ...cached.userGetDesigner,
          isFollowed,
          followCount: cached.userGetDesigner.followCount + (isFollowed ? 1 : -1),
        },
      },
  );
}

/** The brand with functions to follow and unfollow it. A failure changes nothing and shows a message. */
export function useBrandFollow({ designerId = "" }: BrandFollowOptions = {}) {
  const logEvent = useLogEvent();
  const { data, loading, error, refetch } = useQuery(USER_GET_DESIGNER, {
    variables: { userGetDesignerInput: { designerId } },
  });

  const [follow] = useMutation(USER_FOLLOW_DESIGNER, {
    fetchPolicy: "no-cache",
    update: (cache, { data: answer }) => {
      if (answer?.userFollowDesigner.id) updateCachedFollow(cache, answer.userFollowDesigner.id, true);
    },
    onCompleted: ({ userFollowDesigner }) =>
      logEvent({ event_id: EnumBrazeEventIds.TapFollowDesigner, designer: userFollowDesigner.name }),
    onError: (failure) => showFailureToast(failure),
  });
  const [unfollow] = useMutation(USER_UNFOLLOW_DESIGNER, {
    fetchPolicy: "no-cache",
    update: (cache, { data: answer }) => {
      if (answer?.userUnfollowDesigner.id) updateCachedFollow(cache, answer.userUnfollowDesigner.id, false);
    },
    onCompleted: ({ userUnfollowDesigner }) =>
      logEvent({ event_id: EnumBrazeEventIds.TapUnfollowDesignerOk, designer: userUnfollowDesigner.name }),
    onError: (failure) => showFailureToast(failure),
  });

  /** Shows the change after the server has confirmed it. Another call during the request reverses the change. */
  async function changeFollow(id: string, isFollowed: boolean) {
    const pending = wishes.reverse(id);
    if (pending) return void (await pending);
    const hasChanged = await wishes.send(id, isFollowed, async (isWanted) => {
      const variables = { designerId: id };
      const answering = isWanted
        ? follow({ variables: { followDesigner: variables } })
        : unfollow({ variables: { unfollowDesigner: variables } });
      return answering.then(
        ({ data: answer }) => Boolean(answer),
        // `onError` has shown it.
        () => false,
      );
    });
    if (hasChanged && isFollowed) handleOpenToastMessage("관심 브랜드로 등록되었습니다.");
  }

  return {
    changeFollow,
    followDesignerMuation: follow,
    unFollowDesignerMutation: unfollow,
    designerData: data?.userGetDesigner,
    loading,
    error,
    refetch,
  };
}
