import { useSetAtom } from "jotai";
import { useCallback } from "react";
import { setUsetProperties } from "@/analytics/userProperties";
import type { UserReply } from "@/features/session/userFetch";
import { onAppOpenAttribution, onInstallConversion, setAttributionUser } from "@/platform/attribution";
import type { AttributionData } from "@/platform/attribution/types";
import { changeMarketingUser, setMarketingPushSubscription } from "@/platform/marketing";
import { atomWithMMKV } from "@/state/atoms";

const isFirstInstalledUser = atomWithMMKV("isFirstInstalledUser", true);

const reportedFields = [
  "retargeting_conversion_type",
  "af_status",
  "click_time",
  "install_time",
  "media_source",
  "campaign",
  "af_adset",
  "af_ad",
  "af_keywords",
  "http_referrer",
];

const reportWithPrefix = (prefix: string) => (data: AttributionData) =>
  setUsetProperties(Object.fromEntries(reportedFields.map((field) => [prefix + field, data[field]])));

let isListening = false;

/** What brought the person here is reported as long as the app runs, however often they are fetched. */
function listenToAttribution() {
  if (isListening) return;
  isListening = true;
  onInstallConversion(reportWithPrefix("on_install_"));
  onAppOpenAttribution(reportWithPrefix(""));
}

/** Tells the marketing services whom they are dealing with. */
export function useSetBrazeAndAppsFyler() {
  const setFirstInstalledUser = useSetAtom(isFirstInstalledUser);

  return useCallback(
    (reply?: Pick<UserReply, "userGetUser">) => {
      const user = reply?.userGetUser;
      if (!user?.id) return;
      changeMarketingUser(user.id);
      setMarketingPushSubscription(user.marketingAcceptance?.isNotificationEnabled ? "subscribed" : "unsubscribed");
      setAttributionUser(user.id);
      listenToAttribution();
      setFirstInstalledUser(false);
    },
    [setFirstInstalledUser],
  );
}
