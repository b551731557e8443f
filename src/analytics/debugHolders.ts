import { makeVar } from "@apollo/client/cache";
import type { EventProperties } from "@/analytics/logEvent";

interface EventBanner {
  id: number;
  /** The name of the event. */
  title: string;
  /** One property per line. */
  body: string;
}

/** The pending event banners of the developer tools, and whether these banners are on. */
export const amplitudeDebug = makeVar<EventBanner[]>([]);
export const debugSettings = makeVar({ amplitudeNotificationsOn: true });

/** Events as the screens have logged them, recorded while the setting is on. */
export const brazeDebugVar = makeVar<EventProperties<string>[]>([]);
export const brazeDebugSettingsVar = makeVar({ brazeNotificationOn: false });

/** Attribution events, recorded in every development build. */
export const appsFlyerDebugPropertiesVar = makeVar<{ eventName: string; [value: string]: unknown }[]>([]);
export const appsflyerDebugNotificationVar = makeVar({ appsflyerDebugNotificationOn: false });
