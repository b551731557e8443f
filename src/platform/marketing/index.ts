import Braze from "@braze/react-native-sdk";
import type { Marketing } from "./types";

const DEVICE_ID_WAIT = 3000;

const marketing: Marketing = {
  changeMarketingUser: (id) => Braze.changeUser(id),
  setMarketingFirstName: (name) => Braze.setFirstName(name),
  setMarketingPhoneNumber: (phoneNumber) => Braze.setPhoneNumber(phoneNumber),
  setMarketingAttribute: (name, value) => Braze.setCustomUserAttribute(name, value),
  setMarketingPushSubscription: (state) => Braze.setPushNotificationSubscriptionType(state),
  logMarketingEvent: (name, properties) => Braze.logCustomEvent(name, properties),
  logMarketingPurchase: ({ productId, price, currency, quantity, properties }) =>
    Braze.logPurchase(productId, price, currency, quantity, properties),
  getMarketingDeviceId: () =>
    new Promise((resolve) => {
      setTimeout(resolve, DEVICE_ID_WAIT);
      Braze.getDeviceId((_error, id) => resolve(id));
    }),
  onMarketingPush(handler) {
    const subscription = Braze.addListener(Braze.Events.PUSH_NOTIFICATION_EVENT, handler);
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
