import { appConfig } from "@/config/appConfig";
import { openAddress } from "../links";
import type { AppReview } from "./types";

/** A browser has no review dialog: reviews are written on the store's page. */
const review: AppReview = {
  canAskForReview: async () => true,
  askForReview: () => openAddress(appConfig.APP_STORE.ANDROID),
};

export const { canAskForReview, askForReview } = review;
