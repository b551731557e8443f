import { useAtomValue } from "jotai";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import graphqlClient from "@/api/graphql/client";
import { BUYER_CHECK_APP_REVIEW } from "@/api/graphql/documents/appReview";
import { handleAppReviewVar, hasAnsweredLately } from "@/features/appReview/appReview";
import { canAskForReview } from "@/platform/appReview";
import { serverlessAppControllerAtom } from "@/state/remoteSwitches/appController";
import { switchPlatform } from "@/state/remoteSwitches/remoteDocument";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/popup/bottomModal";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { useIsMounted } from "@/ui/timing/useIsMounted";

const SHEET_RISEN_MS = 500;

const sayConfirmed = () => handleOpenToastMessage("구매가 확정되었습니다");

/** The server's request for an opinion on the app, if this buyer is to be asked now. */
async function reviewRequestFor(targetId: string) {
  if (!(await canAskForReview())) return undefined;
  const { data } = await graphqlClient.query({
    query: BUYER_CHECK_APP_REVIEW,
    variables: { buyerGetAppReviewRequestInput: { targetId } },
  });
  return hasAnsweredLately() ? undefined : data?.buyerGetAppReviewRequest;
}

/** Gives what follows a confirmation: the word that it is done and, now and then, the question how the app pleases. */
export function useThankBuyer(openFeedback: () => void) {
  const isAsking = useAtomValue(serverlessAppControllerAtom).moduleController?.[switchPlatform]?.inAppReview !== false;
  const logEvent = useLogEvent();
  // A link to another order keeps the route and mounts its screen again.
  const isMounted = useIsMounted();

  return async (purchaseId: string, isStillInFront: () => boolean) => {
    const request = isAsking && (await reviewRequestFor(purchaseId).catch(() => undefined));
    if (!request || !isMounted() || !isStillInFront()) return sayConfirmed();

    logEvent({ event_id: EnumBrazeEventIds.view_app_review_popup, screen: EnumAmplitudeReferral.PurchaseInfoPage });
    handleAppReviewVar(request.id);
    handleOpenBottomModal(EnumBottomModalCategory.StarReview, openFeedback, "buyer");
    setTimeout(sayConfirmed, SHEET_RISEN_MS);
  };
}
