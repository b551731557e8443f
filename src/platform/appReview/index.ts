import { isAvailableAsync, requestReview } from "expo-store-review";
import type { AppReview } from "./types";

const review: AppReview = {
  canAskForReview: isAvailableAsync,
  askForReview: requestReview,
};

export const { canAskForReview, askForReview } = review;
