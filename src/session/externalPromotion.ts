import { VeskStorage, VeskStorageIds } from "./storage";
import { readStoredRecord } from "./storedRecord";

/** What a partner offers to those whom it brings. */
export interface ExternalPromotionRecord {
  open?: boolean;
  /** Milliseconds since the epoch. */
  expiredAt?: number;
  promotionCode?: string;
  /** Where the app leads in place of offering a code. */
  deepLink?: string;
  modalImageUrl?: string;
  channel?: string;
}

/** The offer that brought this phone's owner, while it is unused. */
export function readExternalPromotion() {
  return readStoredRecord<ExternalPromotionRecord>(VeskStorageIds.ExternalDefferred);
}

/** The server has accepted a code: if it is the offer's, the offer is forgotten. */
export function spendPromotionCode(code: string) {
  if (readExternalPromotion()?.promotionCode === code) VeskStorage.delete(VeskStorageIds.ExternalDefferred);
}
