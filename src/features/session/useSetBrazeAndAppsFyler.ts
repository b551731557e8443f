import { useSetAtom } from "jotai";
import { useCallback } from "react";
import { setUsetProperties } from "@/analytics/userProperties";
import type { UserReply } from "@/features/session/userFetch";
import { onAppOpenAttribution, onInstallConversion, setAttributionUser } from "@/platform/attribution";
import type { AttributionData } from "@/platform/attribution/types";
import { changeMarketingUser, setMarketingPushSubscription } from "@/platform/marketing";
import { atomWithMMKV } from "@/state/atoms";

/** Written, but nothing reads it yet. */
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

/** Reports the source of the installation. Subscribes only once, even if the user is fetched repeatedly. */
function subscribeToAttribution() {
  if (isListening) return;
  isListening = true;
  onInstallConversion(reportWithPrefix("on_install_"));
  onAppOpenAttribution(reportWithPrefix(""));
}

/** Returns a function that sets the user in the marketing services. */
export function useSetBrazeAndAppsFyler() {
  const setFirstInstalledUser = useSetAtom(isFirstInstalledUser);

  return useCallback(
    (reply?: Pick<UserReply, "userGetUser">) => {
      const user = reply?.userGetUser;
      if (!user?.id) return;
      changeMarketingUser(user.id);
      setMarketingPushSubscription(user.marketingAcceptance?.isNotificationEnabled ? "subscribed" : "unsubscribed");
      setAttributionUser(user.id);
      subscribeToAttribution();
      setFirstInstalledUser(false);
    },
    [setFirstInstalledUser],
  );
}
