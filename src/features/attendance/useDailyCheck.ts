import { useEffect, useState } from "react";
import { requireAnswer } from "@/api/gateway/client";
import { sendErrorExceptApollo, trackErrorBase } from "@/api/graphql/errorReports";
import { askToTurnOnAlarms, showCheckInPopup } from "@/features/attendance/popups";
import { isPushAllowed, requestPushPermission } from "@/features/attendance/pushPermission";
import {
  agreeAllInformativeNotification,
  fetchAlarmSettings,
  hasAllInformativeAlarms,
} from "@/features/notifications/settings/alarmSettings";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { goToHome } from "@/routes/linkNavigator";
import { useIsInFront } from "@/routes/useIsInFront";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import {
  onGetUserGetAttendanceCampaign,
  onParticipateAttendanceCampaign,
  updateAttendanceCampaign,
} from "@/state/slices/attendanceCampaign";
import { selectAttendanceCampaign, store, useAppSelector } from "@/state/store";
import { userVar } from "@/state/user/session";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { type ClosePopup, popupVar } from "@/ui/overlay/popup/centerPopup";
import { handleOpenToastMessage, showRequestFailedToast } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** To check in, the user must be signed in, allow pushes, and have all informative notifications turned on. */
export function useDailyCheck(id: string, participate: boolean) {
  const { campaign } = useAppSelector(selectAttendanceCampaign(id)).data;
  const isAlreadyParticipated = campaign?.isAlreadyParticipated?.value ?? false;
  const [areAlarmsOnPromise] = useState(fetchAreAlarmsOn);
  const navigate = useTypeCastedNavigate();

  const watchScreen = useWatchScreen();
  const isInFront = useIsInFront();

  const [checkIn] = useSendOnce(async () => {
    const isStillInFront = watchScreen();
    const progress = await participateDailyCheck(id);
    if (!progress) return;
    if (isStillInFront()) showCheckInPopup(progress, () => goToHome({ navigate }));
    else handleOpenToastMessage(`${progress.day}일차 출석체크 완료`);
  });

  const [turnOnAndCheckIn] = useSendOnce(async (closeQuestion: ClosePopup) => {
    const question = popupVar().payload;
    if (!(await areAlarmsOnPromise)) await agreeAllInformativeNotification();
    handleOpenToastMessage("정보성 알림이 켜졌습니다.");
    const isAllowed = await isPushAllowed();
    // The user has chosen "나중에" since.
    if (popupVar().payload !== question) return;
    // The question stays open, so that the user can try again after a failure.
    if (isAllowed) return checkIn();
    await requestPushPermission().finally(closeQuestion);
  });

  async function checkInOrAsk() {
    const isStillInFront = watchScreen();
    const canCheckIn = (await isPushAllowed()) && (await areAlarmsOnPromise);
    if (!isStillInFront()) return;
    if (canCheckIn) await checkIn();
    else askToTurnOnAlarms((close) => turnOnAndCheckIn(close).catch(reportFailure));
  }

  /** Fetches the campaign again, because the data loaded before sign-in does not contain the user's check-ins. */
  async function checkInAfterSignIn() {
    const isStillInFront = watchScreen();
    const { results } = (await onGetUserGetAttendanceCampaign({ id })).data;
    const userCampaign = requireAnswer(results[0], "userGetAttendanceCampaign");
    store.dispatch(updateAttendanceCampaign(userCampaign));
    if (!userCampaign.campaign?.isAlreadyParticipated?.value && isStillInFront()) await checkInOrAsk();
  }

  const start = useStableCallback(() =>
    whenSignedIn(
      () => checkInOrAsk().catch(reportFailure),
      () => checkInAfterSignIn().catch(reportFailure),
    ),
  );

  const isDue = participate && campaign !== undefined && !isAlreadyParticipated;
  useEffect(() => {
    if (isDue && isInFront()) start();
  }, [isDue, isInFront, start]);

  return { buttonTitle: campaign?.buttonContent, isAlreadyParticipated, onPressDailyCheckButton: start };
}

function reportFailure(error: unknown) {
  sendErrorExceptApollo(error);
  showRequestFailedToast();
}

async function fetchAreAlarmsOn() {
  try {
    return Boolean(userVar()?.id) && hasAllInformativeAlarms(await fetchAlarmSettings());
  } catch (error) {
    trackErrorBase({ error });
    return false;
  }
}

/** Returns the progress after the check-in, or undefined if it has failed. */
async function participateDailyCheck(id: string) {
  // Read the campaign first, because the answer replaces it and already includes today.
  const { campaign } = selectAttendanceCampaign(id)(store.getState()).data;
  if (!campaign) return undefined;
  if (!(await store.dispatch(onParticipateAttendanceCampaign(id)).unwrap())) {
    showRequestFailedToast();
    return undefined;
  }
  const day = (campaign.numberOfParticipation?.value ?? 0) + 1;
  return { day, dayCount: campaign.numberOfParticipationInDuration, reward: campaign.veskPointKrwAmount };
}
