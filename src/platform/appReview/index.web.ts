import { appConfig } from "@/config/appConfig";
import { openAddress } from "../links";
import type { AppReview } from "./types";

/** Opens the store's page, because browsers have no review dialog. */
const review: AppReview = {
  canAskForReview: async () => true,
  askForReview: () => openAddress(appConfig.APP_STORE.ANDROID),
};

export const { canAskForReview, askForReview } = review;
