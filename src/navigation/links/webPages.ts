import { appConfig, buildSettings, OPERATOR_URL } from "@/config/appConfig";

/** Pages of the store. */
export const WEB_URL = appConfig.WEB_URL;
export const SERVICE_GUIDELINE = `${WEB_URL}/landing/serviceguide`;
export const VESK_CHALLENGE = `${WEB_URL}/landing/event/challenge`;
export const CONTENTS_URL = `${WEB_URL}/contents`;
export const SHOWROOM_URL = `${CONTENTS_URL}/consignment/overview/showroom`;
export const DIDIRERUD_CONTENTS = `${WEB_URL}/landing/didirerud`;
export const DIDIRERUD_REGISTRATION = `${WEB_URL}/landing/didirerud/registration`;
export const CARD_EVENT = `${WEB_URL}/landing/cardevent`;
/** Append the card's name. */
export const CARD_PROMOTION = `${WEB_URL}/landing/cardevent/check?cardType=`;
export const SELLER_TIPS = `${WEB_URL}/tips/sellertips`;
export const INVITE_URL = `${WEB_URL}/invite`;
export const INVITE_ONELINK = `${WEB_URL}/landing/inviteRedirect`;
/** Append "#" and a question to open that question. */
export const THE_FAQ = `${WEB_URL}/faq`;
export const VESK_LINEUP = `vesk://vesk-page?url=${WEB_URL}/Dev_lineup`;

const partnerSite = buildSettings.partnerSite || `${OPERATOR_URL}/partner`;
/** The site of the partners; ends with a slash. */
export const PARTNER_ADMIN = `${partnerSite}/`;

/** An external search engine, which tracks parcels. */
export const WEB_SEARCH = buildSettings.webSearch || `${OPERATOR_URL}/outside/search`;

const { documents } = buildSettings;
const documentSite = documents.site || `${OPERATOR_URL}/documents`;

/** Returns the address of a page on the document site, which has terms and notices. */
export function documentPage(id: string): string {
  return `${documentSite}/${id}`;
}

export const SERVICE_USAGE_POLICY = documentPage(documents.termsOfService);
export const PRIVACY_POLICY = documentPage(documents.privacyPolicy);
/** @notUsedYet */
export const SERVICE_GUIDE = PRIVACY_POLICY;
export const MARKETING_PRIVACY_AGREEMENT = documentPage(documents.marketingConsent);
export const FAQ_COMMON = documentPage(documents.faq);
export const NOTION_FAQ = `${documents.workspace || documentSite}/${documents.faq}`;
export const PENALTY_POLICY = documentPage(documents.penaltyPolicy);
export const NOTION_INSPECTION = documentPage(documents.inspection);
export const CONSIGNMENT_CONSTRACT = documentPage(documents.consignmentContract);
export const NOTION_SELLER_GRADE = documentPage(documents.sellerGrades);
export const COUPON_POLICY = documentPage(documents.couponPolicy);
