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

// Only development builds catch events, and an overlay's code is loaded when it has one to show.

export function AnalyticsOverlay() {
  const hasEvents = useReactiveVar(amplitudeDebug).length > 0;
  return hasEvents ? <OnDemand load={loadAmplitude} given={{}} /> : null;
}

export function MarketingOverlay() {
  const hasEvents = useReactiveVar(brazeDebugVar).length > 0;
  return hasEvents ? <OnDemand load={loadBraze} given={{}} /> : null;
}

export function AttributionOverlay() {
  const hasEvents = useReactiveVar(appsFlyerDebugPropertiesVar).length > 0;
  const isOn = useReactiveVar(appsflyerDebugNotificationVar).appsflyerDebugNotificationOn;
  return isOn && hasEvents ? <OnDemand load={loadAppsFlyer} given={{}} /> : null;
}
