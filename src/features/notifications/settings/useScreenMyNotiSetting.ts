import { useFocusEffect } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { useCallback, useEffect, useState } from "react";
import { Platform } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { sendErrorExceptApollo, trackErrorBase } from "@/api/graphql/errorReports";
import { type AlarmSettings, fetchAlarmSettings } from "@/features/notifications/settings/alarmSettings";
import { useGetUser } from "@/features/session/useGetUser";
import { handleOpenStackWebview } from "@/navigation/links/linkVariables";
import { MARKETING_PRIVACY_AGREEMENT } from "@/navigation/links/webPages";
import { onAppState } from "@/platform/appState";
import { openAppSettings } from "@/platform/links";
import { getPushPermission, type PushPermission, requestPushPermission } from "@/platform/push";
import { serverlessAppControllerAtom } from "@/state/remoteSwitches/appController";

const NOT_ASKED = -1;
const GRANTED = 1;

export function useScreenMyNotiSetting() {
  const { ios, aos } = useAtomValue(serverlessAppControllerAtom).moduleController ?? {};
  const { getUser } = useGetUser();
  const logEvent = useLogEvent();

  function openTerms() {
    logEvent({ event_id: EnumBrazeEventIds.TapViewMarketingNotion, screen: EnumAmplitudeReferral.NotificationPage });
    handleOpenStackWebview(MARKETING_PRIVACY_AGREEMENT);
  }

  const hasStyleRow = (Platform.OS === "android" ? aos : ios)?.visibleMomentNoti;
  return { ...useAlarmSettings(), ...useSystemPermission(), hasStyleRow, getUser, openTerms };
}

function useAlarmSettings() {
  const [settings, setSettings] = useState<AlarmSettings>();
  const [hasFailed, setHasFailed] = useState(false);

  const reload = useCallback(() => {
    setHasFailed(false);
    fetchAlarmSettings().then(setSettings, (error) => {
      trackErrorBase({ error });
      setHasFailed(true);
    });
  }, []);
  useEffect(reload, [reload]);

  return { settings, hasFailed, reload };
}

/** Reads the permission again whenever the user may have changed it in the phone's settings. */
function useSystemPermission() {
  const [permission, setPermission] = useState<PushPermission>();
  const logEvent = useLogEvent();

  useFocusEffect(
    useCallback(() => {
      const check = () => void getPushPermission().then(setPermission, sendErrorExceptApollo);
      check();
      return onAppState(check);
    }, []),
  );

  function askForPermission() {
    logEvent({ event_id: EnumBrazeEventIds.opt_push_root, status: "on" });
    const canAsk = Platform.OS !== "android" && permission === NOT_ASKED;
    (canAsk ? requestPushPermission().then(setPermission) : openAppSettings()).catch(sendErrorExceptApollo);
  }

  return { isRefused: permission !== undefined && permission !== GRANTED, askForPermission };
}
