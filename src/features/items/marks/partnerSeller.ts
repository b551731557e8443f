import { appConfig } from "@/config/appConfig";

/** The seller in whose name the app shows what members of the partner's cafe sell. Shipped builds have none. */
const PARTNER_SELLER_ID = appConfig.IS_DEVELOPMENT ? "URORADEL0001" : "";

const partners = [{ vendor: "naver", name: "oradel", sellerId: PARTNER_SELLER_ID }];

/** Whether a seller's items come from a partner: they have no grade and cannot be followed from a card. */
export function isExternalItemSeller(sellerId?: string | null): boolean {
  return Boolean(sellerId) && partners.some((partner) => partner.sellerId === sellerId);
}
