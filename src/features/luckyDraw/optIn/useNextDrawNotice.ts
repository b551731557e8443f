import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import { sendError } from "@/api/graphql/errorReports";
import { acceptMarketing } from "@/features/notifications/settings/alarmSettings";
import { useGetUser } from "@/features/session/useGetUser";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { userVar } from "@/state/user/session";
import { getNowTimeFormatMonth } from "@/ui/format/time";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Turns on marketing pushes, because the next draw is announced through them. */
export function useNextDrawNotice() {
  const hasConsented = Boolean(useReactiveVar(userVar)?.marketingAcceptance?.isNotificationEnabled);
  const [hasJustConsented, setHasJustConsented] = useState(false);
  const { getUser } = useGetUser();
  const navigate = useTypeCastedNavigate();

  const [acceptAppPush] = useSendOnce(async () => {
    try {
      await acceptMarketing({ isNotificationEnabled: true });
    } catch (error) {
      showFailureToast(error);
      return sendError("userUpsertMarketingAcceptance", error);
    }
    setHasJustConsented(true);
    handleOpenToastMessage(`${getNowTimeFormatMonth()}에 이벤트 혜택 알림 수신을 설정하였습니다. (앱 푸시 동의)`);
    void getUser();
  });

  function handleNoticeLuckyDraw() {
    return whenSignedIn(acceptAppPush, () => {
      void acceptAppPush();
      navigate("ScreenLuckyDrawLanding");
    });
  }

  return { isRegistered: hasConsented || hasJustConsented, handleNoticeLuckyDraw };
}
