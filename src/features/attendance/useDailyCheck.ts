import { useEffect, useState } from "react";
import { sendErrorExceptApollo, trackErrorBase } from "@/api/graphql/errorReports";
import { askToTurnOnAlarms, congratulate } from "@/features/attendance/popups";
import { askForPush, isPushAllowed } from "@/features/attendance/pushPermission";
import { heldCampaign } from "@/features/attendance/useScreenAttendanceCampaign";
import {
  agreeAllInformativeNotification,
  fetchAlarmSettings,
  hasAllInformativeAlarms,
} from "@/features/notifications/settings/alarmSettings";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { goToHome } from "@/routes/linkNavigator";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { userVar } from "@/state/person/session";
import {
  onGetUserGetAttendanceCampaign,
  onParticipateAttendanceCampaign,
  updateAttendanceCampaign,
} from "@/state/slices/attendanceCampaign";
import { store, useAppSelector } from "@/state/store";
import { closePopup } from "@/ui/popup/centrePopup";
import { handleOpenToastMessage, sayFailed } from "@/ui/popup/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** A check-in needs a member, whose phone shows pushes and whose informative alarms are all on. */
export function useDailyCheck(participate: boolean) {
  const { campaign } = useAppSelector(heldCampaign).data;
  const isAlreadyParticipated = campaign?.isAlreadyParticipated?.value ?? false;
  const [areAlarmsOn] = useState(readAlarms);
  const navigate = useTypeCastedNavigate();

  const [checkIn] = useSendOnce(() => participateDailyCheck(() => goToHome({ navigate })));

  const [turnOnAndCheckIn] = useSendOnce(async () => {
    if (!(await areAlarmsOn)) await agreeAllInformativeNotification();
    handleOpenToastMessage("정보성 알림이 켜졌습니다.");
    if (await isPushAllowed()) return checkIn();
    await askForPush().finally(closePopup);
  });

  async function checkInOrAsk() {
    if ((await isPushAllowed()) && (await areAlarmsOn)) await checkIn();
    else askToTurnOnAlarms(() => turnOnAndCheckIn().catch(tellFailure));
  }

  /** The campaign that a visitor saw knows nothing of the member's days. */
  async function resume(id: string) {
    const own = (await onGetUserGetAttendanceCampaign({ id })).data.results[0]?.userGetAttendanceCampaign;
    store.dispatch(updateAttendanceCampaign(own));
    if (own && !own.campaign?.isAlreadyParticipated?.value) await checkInOrAsk();
  }

  const start = useStableCallback(() =>
    whenSignedIn(
      () => checkInOrAsk().catch(tellFailure),
      () => resume(campaign?.id ?? "").catch(tellFailure),
    ),
  );

  const isDue = participate && campaign !== undefined && !isAlreadyParticipated;
  useEffect(() => {
    if (isDue) start();
  }, [isDue, start]);

  return { buttonTitle: campaign?.buttonContent, isAlreadyParticipated, onPressDailyCheckButton: start };
}

function tellFailure(error: unknown) {
  sendErrorExceptApollo(error);
  sayFailed();
}

async function readAlarms() {
  try {
    return Boolean(userVar()?.id) && hasAllInformativeAlarms(await fetchAlarmSettings());
  } catch (error) {
    trackErrorBase({ error });
    return false;
  }
}

async function participateDailyCheck(goHome: () => void) {
  // The answer replaces the campaign, and counts this day already.
  const before = heldCampaign(store.getState()).data.campaign;
  if (!before?.id) return;
  if (!(await store.dispatch(onParticipateAttendanceCampaign(before.id)).unwrap())) return sayFailed();
  const day = (before.numberOfParticipation?.value ?? 0) + 1;
  congratulate({ day, dayCount: before.numberOfParticipationInDuration, reward: before.veskPointKrwAmount }, goHome);
}
