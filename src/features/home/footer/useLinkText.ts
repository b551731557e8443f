import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { WEB_URL } from "@/navigation/links/webPages";

export interface ServiceLink {
  id?: string;
  title?: string;
  serviceType?: string;
  deepLink?: string;
}

/** What each kind of link tells analytics. The operator may add kinds that tell nothing. */
const events: Partial<Record<string, EnumBrazeEventIds>> = {
  service_guide: EnumBrazeEventIds.TapServiceGuide,
  penalty_guide: EnumBrazeEventIds.TapPenaltyGuide,
  terms_of_service: EnumBrazeEventIds.TapTermsOfService,
  privacy_policy: EnumBrazeEventIds.TapPrivacyPolicy,
  offline_showroom: EnumBrazeEventIds.TapOfflineShowroom,
  notice: EnumBrazeEventIds.TapNotice,
  partnership: EnumBrazeEventIds.TapPartnership,
  split_payment: EnumBrazeEventIds.TapSplitPayment,
  inspection_standard: EnumBrazeEventIds.TabInspectionStandard,
};

/** Kinds whose page opens in a sheet over the footer. */
const inSheet: readonly string[] = ["notice", "inspection_standard"];

export function useLinkText(screen: EnumAmplitudeReferral) {
  const logEvent = useLogEvent();
  const { routeDeepLink } = useDeepLinkHandle();

  return async ({ title = "", serviceType = "", deepLink = "" }: ServiceLink) => {
    const event_id = events[serviceType];
    if (event_id) logEvent({ event_id, screen });
    if (inSheet.includes(serviceType)) {
      // A path alone is one of the store's pages.
      handleOpenBottomWebview(deepLink.startsWith("/") ? `${WEB_URL}${deepLink}` : deepLink, title);
    } else {
      await routeDeepLink(deepLink);
    }
  };
}
