import { buildSettings } from "@/config/appConfig";

const partners = [{ vendor: "naver", name: "oradel", sellerId: buildSettings.partnerSellerId }];

/** Whether a seller's items come from a partner: they have no grade and cannot be followed from a card. */
export function isExternalItemSeller(sellerId?: string | null): boolean {
  return Boolean(sellerId) && partners.some((partner) => partner.sellerId === sellerId);
}
