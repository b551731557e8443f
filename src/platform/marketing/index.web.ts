import { deviceId, onOutsideServiceEvent, report } from "../operatorLink";
import type { Marketing } from "./types";

const marketing: Marketing = {
  changeMarketingUser: (user) => report("marketing", { user }),
  setMarketingFirstName: (firstName) => report("marketing", { firstName }),
  setMarketingPhoneNumber: (phoneNumber) => report("marketing", { phoneNumber }),
  setMarketingAttribute: (attribute, value) => report("marketing", { attribute, value }),
  setMarketingPushSubscription: (pushSubscription) => report("marketing", { pushSubscription }),
  logMarketingEvent: (event, properties = {}) => report("marketing", { event, properties }),
  logMarketingPurchase: (purchase) => report("marketing", { purchase }),
  getMarketingDeviceId: async () => deviceId(),
  onMarketingPush: (handler) => onOutsideServiceEvent("marketing-push", handler),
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
