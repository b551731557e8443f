import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { useRef, useState } from "react";
import { Platform } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import graphqlClient from "@/api/graphql/client";
import { SELLER_CHECK_APP_REVIEW } from "@/api/graphql/documents/appReview";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { handleAppReviewVar, hasAnsweredRecently } from "@/features/appReview/appReview";
import { canAskForReview } from "@/platform/appReview";
import { serverlessAppControllerAtom } from "@/state/remoteSwitches/appController";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { useStableCallback } from "@/ui/timing/useStableCallback";

async function findRequest() {
  if (!(await canAskForReview())) return undefined;
  const { data } = await graphqlClient.query({ query: SELLER_CHECK_APP_REVIEW, fetchPolicy: "network-only" });
  return data?.sellerGetAppReviewRequest;
}

/** Asks a seller to rate the app if the server requests it, at most once while the page is mounted. */
export function useCheckInAppReveiw() {
  const navigation = useNavigation();
  const { moduleController } = useAtomValue(serverlessAppControllerAtom);
  const [openReportModal, setOpenReportModal] = useState(false);
  const hasAsked = useRef(false);

  async function check() {
    // If this switch is on, buyers are asked instead of sellers.
    if (moduleController?.[Platform.OS === "android" ? "aos" : "ios"]?.inAppReview) return;
    const request = await findRequest();
    if (!request || hasAsked.current || hasAnsweredRecently() || !navigation.isFocused()) return;
    hasAsked.current = true;
    void logEvent({ event_id: EnumBrazeEventIds.view_app_review_popup, screen: EnumAmplitudeReferral.MyMain });
    handleAppReviewVar(request.id);
    handleOpenBottomModal(EnumBottomModalCategory.StarReview, () => setOpenReportModal(true), "seller");
  }

  useFocusEffect(useStableCallback(() => void check().catch((error) => trackErrorBase({ error }))));

  return { openReportModal, setOpenReportModal };
}
