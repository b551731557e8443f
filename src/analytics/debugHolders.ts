import { makeVar } from "@apollo/client/cache";
import type { EventProperties } from "@/analytics/logEvent";

interface EventBanner {
  id: number;
  /** The name of the event. */
  title: string;
  /** One property a line. */
  body: string;
}

/** Event banners that the developer tools have still to show, and whether they show any. */
export const amplitudeDebug = makeVar<EventBanner[]>([]);
export const debugSettings = makeVar({ amplitudeNotificationsOn: true });

/** Events as the screens gave them, caught while the switch is on. */
export const brazeDebugVar = makeVar<EventProperties<string>[]>([]);
export const brazeDebugSettingsVar = makeVar({ brazeNotificationOn: false });

/** Attribution events, caught in every development build. */
export const appsFlyerDebugPropertiesVar = makeVar<{ eventName: string; [value: string]: unknown }[]>([]);
export const appsflyerDebugNotificationVar = makeVar({ appsflyerDebugNotificationOn: false });
