import { NavigationContainerRefContext, StackActions } from "@react-navigation/native";
import { use } from "react";
import graphqlClient from "@/api/graphql/client";
import {
  USER_GET_LUCKYGRAW_CAMPAIGN_KEYWORD,
  USER_PARTICIPATE_LUCKYDRAW_CAMPAIGN,
} from "@/api/graphql/documents/event";
import { sendError } from "@/api/graphql/errorReports";
import { sendOrFind } from "@/api/outcome";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { type ClosePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { showFailurePopup, showFailureToast } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

const ENTERED = "응모가 완료되었습니다.";

/** Returns a function that enters a campaign and resolves to true if the server has accepted the entry. */
export function useParticipateInLuckyDrawHook() {
  // The root navigator, because the keyword sheet is outside the stack that contains the page.
  const navigator = use(NavigationContainerRefContext);

  const watchScreen = useWatchScreen();

  function goHome(close: ClosePopup) {
    close();
    if (navigator?.canGoBack()) navigator.dispatch(StackActions.popToTop());
  }

  const [participate] = useSendOnce(async (luckyDrawCampaignId: string) => {
    const isStillInFront = watchScreen();
    try {
      await enter(luckyDrawCampaignId);
    } catch (error) {
      sendError("userParticipateLuckyDrawCampaign", error);
      if (isStillInFront()) showFailurePopup(error, "응모하지 못했습니다.");
      else showFailureToast(error);
      return false;
    }
    if (isStillInFront()) {
      openPopup({
        open: true,
        category: EnumPopupCategory.Popup,
        title: ENTERED,
        subTitle: "당첨자는 문자로 개별 안내드립니다.",
        okText: "홈으로 가기",
        action: goHome,
      });
    } else handleOpenToastMessage(ENTERED);
    refetchCampaign(luckyDrawCampaignId).catch(() => undefined);
    return true;
  });
  return participate;
}

/** Updates the cached campaign, and with it the page. */
async function refetchCampaign(luckyDrawCampaignId: string) {
  const variables = { getLuckyDrawCampaign: { luckyDrawCampaignId } };
  const query = USER_GET_LUCKYGRAW_CAMPAIGN_KEYWORD;
  const { data } = await graphqlClient.query({ query, variables, fetchPolicy: "network-only" });
  return data?.userGetLuckyDrawCampaign;
}

/** If the answer was lost, `isParticipated` tells the result, because it was false before. */
function enter(luckyDrawCampaignId: string) {
  return sendOrFind<object>(
    () =>
      graphqlClient.mutate({
        mutation: USER_PARTICIPATE_LUCKYDRAW_CAMPAIGN,
        variables: { participateLuckyDrawCampaign: { luckyDrawCampaignId } },
      }),
    async () => {
      const campaign = await refetchCampaign(luckyDrawCampaignId);
      return campaign?.isParticipated ? campaign : undefined;
    },
  );
}
