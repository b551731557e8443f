import graphqlClient from "@/api/graphql/client";
import { USER_PARTICIPATE_LUCKYDRAW_CAMPAIGN } from "@/api/graphql/documents/event";
import { sendError } from "@/api/graphql/errorReports";
import { goToHome } from "@/routes/linkNavigator";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Enters a campaign, and tells whether the server took the entry. Its answer marks the cached campaign as entered. */
export function useParticipateInLuckyDrawHook() {
  const navigate = useTypeCastedNavigate();

  function goHome() {
    closePopup();
    goToHome({ navigate });
  }

  const [participate] = useSendOnce(async (luckyDrawCampaignId: string) => {
    try {
      await graphqlClient.mutate({
        mutation: USER_PARTICIPATE_LUCKYDRAW_CAMPAIGN,
        variables: { participateLuckyDrawCampaign: { luckyDrawCampaignId } },
      });
    } catch (error) {
      sendError("userParticipateLuckyDrawCampaign", error);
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
    return true;
  });
  return participate;
}
