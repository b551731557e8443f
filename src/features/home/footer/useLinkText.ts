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

/** The event for each service type. The server can add types without an event. */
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

/** Service types that open in a bottom sheet. */
const sheetServiceTypes: readonly string[] = ["notice", "inspection_standard"];

export function useLinkText(screen: EnumAmplitudeReferral) {
  const logEvent = useLogEvent();
  const { routeDeepLink } = useDeepLinkHandle();

  return async ({ title = "", serviceType = "", deepLink = "" }: ServiceLink) => {
    const event_id = events[serviceType];
    if (event_id) logEvent({ event_id, screen });
    if (sheetServiceTypes.includes(serviceType)) {
      // A path without a host is a page of our own website.
      handleOpenBottomWebview(deepLink.startsWith("/") ? `${WEB_URL}${deepLink}` : deepLink, title);
    } else {
      await routeDeepLink(deepLink);
    }
  };
}
