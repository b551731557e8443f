import appsFlyer from "react-native-appsflyer";
import type { Attribution } from "./types";

const attribution: Attribution = {
  startAttribution: ({ devKey, appId, isDebug, trackingAuthorizationWait }) =>
    appsFlyer.initSdk({
      devKey,
      appId,
      isDebug,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
      timeToWaitForATTUserAuthorization: trackingAuthorizationWait,
    }),
  onAttributionLink: (handler) => appsFlyer.onDeepLink(handler),
  onInstallConversion: (handler) => appsFlyer.onInstallConversionData(({ data }) => handler(data)),
  onAppOpenAttribution: (handler) => appsFlyer.onAppOpenAttribution(({ data }) => handler(data)),
  async logAttributionEvent(name, values) {
    await appsFlyer.logEvent(name, values);
  },
  setAttributionUser: (id) => appsFlyer.setCustomerUserId(id),
  setAttributionData: (data) => appsFlyer.setAdditionalData(data),
  setUninstallToken: (pushToken) => appsFlyer.updateServerUninstallToken(pushToken),
};

export const {
  startAttribution,
  onAttributionLink,
  onInstallConversion,
  onAppOpenAttribution,
  logAttributionEvent,
  setAttributionUser,
  setAttributionData,
  setUninstallToken,
} = attribution;
