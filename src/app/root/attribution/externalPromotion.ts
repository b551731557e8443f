import { appConfig } from "@/config/appConfig";
import { type ExternalPromotionRecord, readExternalPromotion } from "@/session/externalPromotion";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

const key = VeskStorageIds.ExternalDefferred;

interface AppData {
  showExternalNoticeModal?: Partial<Record<"prod" | "dev", Record<string, ExternalPromotionRecord>>>;
}

async function readPromotions() {
  const response = await fetch(appConfig.FIREBASE_APP_BINARY_CHECK_API);
  const { body } = await response.json();
  const data: AppData = JSON.parse(body);
  return data.showExternalNoticeModal?.[appConfig.IS_DEVELOPMENT ? "dev" : "prod"] ?? {};
}

/**
 * Applies the promotion whose code came with the installation. Ignores unknown codes. Opens nothing if the user has gone
 * on before the answer.
 */
export async function applyPromotion(code: string, openLink: (link: string) => unknown, isStillInFront: () => boolean) {
  if (!code) return;
  const promotions = await readPromotions();
  if (!Object.hasOwn(promotions, code)) return;
  const promotion = promotions[code];

  if (!promotion?.open || !promotion.expiredAt || promotion.expiredAt < Date.now()) {
    VeskStorage.delete(key);
  } else if (promotion.promotionCode) {
    VeskStorage.set(key, JSON.stringify(promotion));
    if (isStillInFront()) handleOpenBottomModal("ExternalPromotion");
  } else if (promotion.deepLink && isStillInFront()) {
    await openLink(promotion.deepLink);
  }
}

export function removeExpiredPromotion() {
  const { expiredAt } = readExternalPromotion() ?? {};
  if (expiredAt && expiredAt < Date.now()) VeskStorage.delete(key);
}
