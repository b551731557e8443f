import { useReactiveVar } from "@apollo/client/react";
import { useQuery } from "@tanstack/react-query";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import graphqlClient from "@/api/graphql/client";
import { USER_CHECK_FOLLOWED_SELLER, USER_FOLLOW_SELLER, USER_UNFOLLOW_SELLER } from "@/api/graphql/documents/seller";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { playHaptic } from "@/platform/haptics";
import { userVar } from "@/state/person/session";
import { queryClient } from "@/state/serverLists/queryClient";
import { queryKeys } from "@/state/serverLists/queryKeys";
import { closePopup, openPopup } from "@/ui/popup/centrePopup";
import { toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

export interface FollowedSeller {
  sellerId: string;
  /** The person has blocked the seller. Absent until it is known, like its counterpart. */
  isUserBan?: boolean;
  isSellerBan?: boolean;
}

/** A failure counts as not following: the button is there all the same. */
async function askIfFollowed(userId: string) {
  const answer = await graphqlClient
    .query({ query: USER_CHECK_FOLLOWED_SELLER, variables: { getUserIdByUserId: { userId } }, fetchPolicy: "no-cache" })
    .catch(() => undefined);
  return answer?.data?.userGetUserByUserId?.isFollowedSeller ?? false;
}

/** Tells whether the server agreed. Only then does every open page of the seller show it. */
async function changeFollow(sellerId: string, isFollowed: boolean) {
  const queryKey = queryKeys.users.sellerFollow(sellerId, userVar()?.id);
  const request = { variables: { followSeller: { sellerId } }, fetchPolicy: "no-cache" } as const;
  try {
    await (isFollowed
      ? graphqlClient.mutate({ ...request, mutation: USER_FOLLOW_SELLER })
      : graphqlClient.mutate({ ...request, mutation: USER_UNFOLLOW_SELLER }));
  } catch (error) {
    toastFailure(error);
    return false;
  }
  // A look-up that is still under way was sent before the change.
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData(queryKey, isFollowed);
  return true;
}

/** Whether the person hears of a seller's new items. Absent while that is not known, or cannot be. */
export function useSellerFollow({ sellerId, isUserBan, isSellerBan }: FollowedSeller) {
  const userId = useReactiveVar(userVar)?.id;
  const logEvent = useLogEvent();
  const canFollow = isUserBan === false && isSellerBan === false && sellerId !== userId;
  const { data } = useQuery({
    queryKey: queryKeys.users.sellerFollow(sellerId, userId),
    queryFn: () => askIfFollowed(sellerId),
    enabled: canFollow,
    gcTime: 0,
  });

  const tell = (event_id: EnumBrazeEventIds) =>
    logEvent({ event_id, screen: EnumAmplitudeReferral.SellerPage, peer_id: sellerId });

  const [follow] = useSendOnce(async () => {
    playHaptic("impactLight");
    tell(EnumBrazeEventIds.tap_follow_seller);
    if (await changeFollow(sellerId, true)) handleOpenToastMessage("판매자의 새상품 알림이 설정되었습니다.");
  });

  const [unfollow] = useSendOnce(async () => {
    tell(EnumBrazeEventIds.tap_canel_follow_seller_ok);
    const isDone = await changeFollow(sellerId, false);
    closePopup();
    if (isDone) handleOpenToastMessage("판매자의 새상품 알림을 받지 않습니다.");
  });

  function askToUnfollow() {
    playHaptic("impactLight");
    tell(EnumBrazeEventIds.tap_cancel_follow_seller);
    openPopup({
      open: true,
      category: "Cancel",
      title: "새상품 알림을 해제하시겠어요?",
      subTitle: "판매자의 새상품 소식을 더 이상 받아볼 수 없습니다.",
      okText: "알림 해제",
      cancelText: "계속 받기",
      action: unfollow,
    });
  }

  return { isFollowed: canFollow ? data : undefined, onPress: () => whenSignedIn(data ? askToUnfollow : follow) };
}
