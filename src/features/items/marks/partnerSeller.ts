import { buildSettings } from "@/config/appConfig";

const partners = [{ vendor: "naver", name: "oradel", sellerId: buildSettings.partnerSellerId }];

/** Whether the seller is a partner. Cards of partner items show no condition and no heart. */
export function isExternalItemSeller(sellerId?: string | null): boolean {
  return Boolean(sellerId) && partners.some((partner) => partner.sellerId === sellerId);
}
