import { VeskStorage, VeskStorageIds } from "./storage";
import { readStoredRecord } from "./storedRecord";

/** A partner's promotion for users who installed the app through the partner's link. */
export interface ExternalPromotionRecord {
  open?: boolean;
  /** Milliseconds since the epoch. */
  expiredAt?: number;
  promotionCode?: string;
  /** Opened if the promotion has no code. */
  deepLink?: string;
  modalImageUrl?: string;
  channel?: string;
}

/** The stored promotion, if it has not been used yet. */
export function readExternalPromotion() {
  return readStoredRecord<ExternalPromotionRecord>(VeskStorageIds.ExternalDefferred);
}

/** Removes the stored promotion if the accepted code is its own. */
export function removeUsedPromotion(code: string) {
  if (readExternalPromotion()?.promotionCode === code) VeskStorage.delete(VeskStorageIds.ExternalDefferred);
}
