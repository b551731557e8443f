import { NavigationContainerRefContext, StackActions } from "@react-navigation/native";
import { use } from "react";
import graphqlClient from "@/api/graphql/client";
import {
  USER_GET_LUCKYGRAW_CAMPAIGN_KEYWORD,
  USER_PARTICIPATE_LUCKYDRAW_CAMPAIGN,
} from "@/api/graphql/documents/event";
import { sendError } from "@/api/graphql/errorReports";
import { sendOrFind } from "@/api/outcome";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";
import { explainFailure } from "@/ui/popup/explainFailure";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Enters a campaign, and tells whether the server took the entry. */
export function useParticipateInLuckyDrawHook() {
  // The keyword sheet lies outside the stack that holds the page.
  const navigator = use(NavigationContainerRefContext);

  function goHome() {
    closePopup();
    if (navigator?.canGoBack()) navigator.dispatch(StackActions.popToTop());
  }

  const [participate] = useSendOnce(async (luckyDrawCampaignId: string) => {
    try {
      await enter(luckyDrawCampaignId);
    } catch (error) {
      sendError("userParticipateLuckyDrawCampaign", error);
      explainFailure(error, "응모하지 못했습니다.");
      return false;
    }
    openPopup({
      open: true,
      category: EnumPopupCategory.Popup,
      title: "응모가 완료되었습니다.",
      subTitle: "당첨자는 문자로 개별 안내드립니다.",
      okText: "홈으로 가기",
      action: goHome,
    });
    rereadCampaign(luckyDrawCampaignId).catch(() => undefined);
    return true;
  });
  return participate;
}

/** The page follows the cache. */
async function rereadCampaign(luckyDrawCampaignId: string) {
  const variables = { getLuckyDrawCampaign: { luckyDrawCampaignId } };
  const query = USER_GET_LUCKYGRAW_CAMPAIGN_KEYWORD;
  const { data } = await graphqlClient.query({ query, variables, fetchPolicy: "network-only" });
  return data?.userGetLuckyDrawCampaign;
}

/** Only a campaign that the user has not entered offers this. */
function enter(luckyDrawCampaignId: string) {
  return sendOrFind<object>(
    () =>
      graphqlClient.mutate({
        mutation: USER_PARTICIPATE_LUCKYDRAW_CAMPAIGN,
        variables: { participateLuckyDrawCampaign: { luckyDrawCampaignId } },
      }),
    async () => {
      const campaign = await rereadCampaign(luckyDrawCampaignId);
      return campaign?.isParticipated ? campaign : undefined;
    },
  );
}
