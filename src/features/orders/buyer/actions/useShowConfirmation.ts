import { useAtomValue } from "jotai";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import graphqlClient from "@/api/graphql/client";
import { BUYER_CHECK_APP_REVIEW } from "@/api/graphql/documents/appReview";
import { handleAppReviewVar, hasAnsweredRecently } from "@/features/appReview/appReview";
import { canAskForReview } from "@/platform/appReview";
import { serverlessAppControllerAtom } from "@/state/remoteSwitches/appController";
import { switchPlatform } from "@/state/remoteSwitches/remoteDocument";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useIsMounted } from "@/ui/timing/useIsMounted";

const SHEET_ANIMATION_MS = 500;

const showConfirmedToast = () => handleOpenToastMessage("구매가 확정되었습니다");

/** Returns the server's request for an app review, or undefined if the buyer should not be asked now. */
async function reviewRequestFor(targetId: string) {
  if (!(await canAskForReview())) return undefined;
  const { data } = await graphqlClient.query({
    query: BUYER_CHECK_APP_REVIEW,
    variables: { buyerGetAppReviewRequestInput: { targetId } },
  });
  return hasAnsweredRecently() ? undefined : data?.buyerGetAppReviewRequest;
}

/** Returns a function that shows the confirmation. Sometimes it also asks the buyer to review the app. */
export function useShowConfirmation(openFeedback: () => void) {
  const isReviewEnabled =
    useAtomValue(serverlessAppControllerAtom).moduleController?.[switchPlatform]?.inAppReview !== false;
  const logEvent = useLogEvent();
  // Needed in addition to `isStillInFront`, because a link to another order remounts the screen on the same route.
  const isMounted = useIsMounted();

  return async (purchaseId: string, isStillInFront: () => boolean) => {
    const request = isReviewEnabled && (await reviewRequestFor(purchaseId).catch(() => undefined));
    if (!request || !isMounted() || !isStillInFront()) return showConfirmedToast();

    logEvent({ event_id: EnumBrazeEventIds.view_app_review_popup, screen: EnumAmplitudeReferral.PurchaseInfoPage });
    handleAppReviewVar(request.id);
    handleOpenBottomModal(EnumBottomModalCategory.StarReview, openFeedback, "buyer");
    setTimeout(showConfirmedToast, SHEET_ANIMATION_MS);
  };
}
