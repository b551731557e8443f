import { report } from "../operatorLink";
import type { Facebook } from "./types";

const facebook: Facebook = {
  setFacebookApp: (app) => report("facebook", { app }),
  initializeFacebook: () => report("facebook", { event: "initialize" }),
  setAdvertiserTracking: async (advertiserTracking) => report("facebook", { advertiserTracking }),
};

export const { setFacebookApp, initializeFacebook, setAdvertiserTracking } = facebook;
