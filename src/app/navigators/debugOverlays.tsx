import { useReactiveVar } from "@apollo/client/react";
import {
  amplitudeDebug,
  appsFlyerDebugPropertiesVar,
  appsflyerDebugNotificationVar,
  brazeDebugVar,
} from "@/analytics/debugHolders";
import { OnDemand } from "@/ui/onDemand/OnDemand";

const loadAmplitude = () => import("@/dev/overlays/overlays").then((module) => module.NotificationAmplitude);
const loadBraze = () => import("@/dev/overlays/overlays").then((module) => module.NotificationBraze);
const loadAppsFlyer = () => import("@/dev/overlays/overlays").then((module) => module.NotificationAppsflyerDebug);

// Only development builds collect events. The code of an overlay is loaded when there is an event to show.
export function AnalyticsOverlay() {
  const hasEvents = useReactiveVar(amplitudeDebug).length > 0;
  return hasEvents ? <OnDemand load={loadAmplitude} contentProps={{}} /> : null;
}

export function MarketingOverlay() {
  const hasEvents = useReactiveVar(brazeDebugVar).length > 0;
  return hasEvents ? <OnDemand load={loadBraze} contentProps={{}} /> : null;
}

export function AttributionOverlay() {
  const hasEvents = useReactiveVar(appsFlyerDebugPropertiesVar).length > 0;
  const isOn = useReactiveVar(appsflyerDebugNotificationVar).appsflyerDebugNotificationOn;
  return isOn && hasEvents ? <OnDemand load={loadAppsFlyer} contentProps={{}} /> : null;
}
