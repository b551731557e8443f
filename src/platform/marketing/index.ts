import Braze from "@braze/react-native-sdk";
import { Platform } from "react-native";
import { buildSettings } from "@/config/appConfig";
import type { Marketing } from "./types";

const DEVICE_ID_TIMEOUT = 3000;

let isStarted = false;

function sdk(): typeof Braze {
  if (!isStarted) {
    const { iosKey, androidKey, endpoint } = buildSettings.braze;
    Braze.initialize(Platform.OS === "ios" ? iosKey : androidKey, endpoint);
    isStarted = true;
  }
  return Braze;
}

const marketing: Marketing = {
  changeMarketingUser: (id) => sdk().changeUser(id),
  setMarketingFirstName: (name) => sdk().setFirstName(name),
  setMarketingPhoneNumber: (phoneNumber) => sdk().setPhoneNumber(phoneNumber),
  setMarketingAttribute: (name, value) => sdk().setCustomUserAttribute(name, value),
  setMarketingPushSubscription: (state) => sdk().setPushNotificationSubscriptionType(state),
  logMarketingEvent: (name, properties) => sdk().logCustomEvent(name, properties),
  logMarketingPurchase: ({ productId, price, currency, quantity, properties }) =>
    sdk().logPurchase(productId, price, currency, quantity, properties),
  getMarketingDeviceId: () =>
    new Promise((resolve) => {
      setTimeout(resolve, DEVICE_ID_TIMEOUT);
      sdk().getDeviceId((_error, id) => resolve(id));
    }),
  onMarketingPush(handler) {
    const subscription = sdk().addListener(Braze.Events.PUSH_NOTIFICATION_EVENT, (push) => {
      if (push.payload_type !== "push_received") handler(push);
    });
    // Android reports the push that started the app before this subscription, so it is read separately.
    if (Platform.OS === "android") sdk().getInitialPushPayload((push) => push && handler(push));
    return () => subscription.remove();
  },
};

export const {
  changeMarketingUser,
  setMarketingFirstName,
  setMarketingPhoneNumber,
  setMarketingAttribute,
  setMarketingPushSubscription,
  logMarketingEvent,
  logMarketingPurchase,
  getMarketingDeviceId,
  onMarketingPush,
} = marketing;
