/*
 * Looks up a user and then opens their page, unless the request has been overtaken in the
 * meantime. `goToUserProfile` starts two checks, waits for the server, and hands the user on only
 * if both still hold.
 */
import type { ResultOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import { GET_SELLER } from "@/api/graphql/documents/seller";
import { EnumScreenNames } from "@/config/screenNames";
import { EnumMyType } from "@/routes/sellerTabs";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { createLatestCheck } from "@/ui/timing/createLatestCheck";

type Author = ResultOf<typeof GET_SELLER>["userGetUserByUserId"];

/** Opens a user's page on the tab with their posts. */
function useMoveToSellerPage() {
  const navigate = useTypeCastedNavigate();

  return (seller: Author | undefined) => {
    // Covers both a failed request and an answer without a user: nothing opens and no message
    // appears.
    if (!seller?.id) return;
    if (seller.status !== "ACTIVE") handleOpenToastMessage("탈퇴한 사용자 입니다.");
    else navigate(EnumScreenNames.ScreenSeller, { id: seller.id, seller, initialTab: EnumMyType.Moment });
  };
}

/**
 * Shared by all components that use the hook, so a later tap in one also cancels an earlier one in
 * another.
 */
const beginOpening = createLatestCheck();

export function useMomentDetailMoveHooks() {
  const moveToSellerPage = useMoveToSellerPage();
  const watchScreen = useWatchScreen();

  async function goToUserProfile(userId: string | undefined) {
    if (!userId) return;
    // Both checks start before the `await`, so that they compare with the moment of the tap.
    const isLatest = beginOpening();
    const isStillInFront = watchScreen();
    const answer = await graphqlClient
      .query({ query: GET_SELLER, variables: { getUserIdByUserId: { userId } } })
      .catch(() => undefined);
    if (isLatest() && isStillInFront()) moveToSellerPage(answer?.data?.userGetUserByUserId);
  }

  return { goToUserProfile };
}
