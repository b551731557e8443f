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
import { toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";

interface BrandFollowOptions {
  designerId?: string;
  /** Says nothing of a success. */
  isHideMessage?: boolean;
}

/** Says in every answer that is held whether the brand is followed. */
function showBrandFollow(cache: ApolloCache, designerId: string, isFollowed: boolean) {
  cache.updateQuery(
    { query: USER_SEARCH_DESIGNERS },
    (held) =>
      held && {
        ...held,
        userListDesigners: held.userListDesigners.map((designer) =>
          designer.id === designerId ? { ...designer, isFollowed } : designer,
        ),
      },
  );
  cache.updateQuery(
    { query: USER_GET_DESIGNER, variables: { userGetDesignerInput: { designerId } } },
    (held) =>
      held?.userGetDesigner && {
        ...held,
        userGetDesigner: {
          ...held.userGetDesigner,
          isFollowed,
          followCount: held.userGetDesigner.followCount + (isFollowed ? 1 : -1),
        },
      },
  );
}

/** What is known of a brand, and what follows it or ends that. A refusal changes nothing, and is explained. */
export function useBrandFollow({ designerId = "", isHideMessage = false }: BrandFollowOptions = {}) {
  const logEvent = useLogEvent();
  const { data, loading, error, refetch } = useQuery(USER_GET_DESIGNER, {
    variables: { userGetDesignerInput: { designerId } },
  });

  const [follow] = useMutation(USER_FOLLOW_DESIGNER, {
    fetchPolicy: "no-cache",
    update: (cache, { data: answer }) => {
      if (answer?.userFollowDesigner.id) showBrandFollow(cache, answer.userFollowDesigner.id, true);
    },
    onCompleted: ({ userFollowDesigner }) => {
      logEvent({ event_id: EnumBrazeEventIds.TapFollowDesigner, designer: userFollowDesigner.name });
      if (!isHideMessage) handleOpenToastMessage("관심 브랜드로 등록되었습니다.");
    },
    onError: (failure) => toastFailure(failure),
  });
  const [unfollow] = useMutation(USER_UNFOLLOW_DESIGNER, {
    fetchPolicy: "no-cache",
    update: (cache, { data: answer }) => {
      if (answer?.userUnfollowDesigner.id) showBrandFollow(cache, answer.userUnfollowDesigner.id, false);
    },
    onCompleted: ({ userUnfollowDesigner }) =>
      logEvent({ event_id: EnumBrazeEventIds.TapUnfollowDesignerOk, designer: userUnfollowDesigner.name }),
    onError: (failure) => toastFailure(failure),
  });

  return {
    followDesignerMuation: follow,
    unFollowDesignerMutation: unfollow,
    designerData: data?.userGetDesigner,
    loading,
    error,
    refetch,
  };
}
