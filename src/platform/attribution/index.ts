import { getAPNSToken, getMessaging } from "@react-native-firebase/messaging";
import { Platform } from "react-native";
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
  async setUninstallToken(pushToken) {
    // On iOS the service sends its pushes through Apple, so it needs Apple's token.
    const token = Platform.OS === "ios" ? await getAPNSToken(getMessaging()) : pushToken;
    if (token) appsFlyer.updateServerUninstallToken(token);
  },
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
