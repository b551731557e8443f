import { Settings } from "react-native-fbsdk-next";
import type { Facebook } from "./types";

const facebook: Facebook = {
  setFacebookApp: (id) => Settings.setAppID(id),
  initializeFacebook: () => Settings.initializeSDK(),
  async setAdvertiserTracking(enabled) {
    await Settings.setAdvertiserTrackingEnabled(enabled);
  },
};

export const { setFacebookApp, initializeFacebook, setAdvertiserTracking } = facebook;
