import { useCallback } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { AttributionLink } from "@/platform/attribution/types";

/** The link types of the attribution service. */
const EnumOneLinkValueType = {
  USER_INVITE: "user_invite",
  INSTALL_FROM_WHERE: "install_from_where",
  CONSIGNMENT_ITEM_FROM_NAVER_CAFE: "consignment_item_from_naver_cafe",
} as const;

/** Returns a function that logs from where a link has brought the user. */
export function useDeepLinkAmplitude() {
  const logEvent = useLogEvent();

  const onLogEventDeepLinkValue = useCallback(
    (link?: Partial<AttributionLink>) => {
      const event = getLinkEvent(link);
      if (event) logEvent(event);
    },
    [logEvent],
  );
  return { onLogEventDeepLinkValue };
}

function getLinkEvent({ isDeferred, data }: Partial<AttributionLink> = {}): EventProperties | undefined {
  if (!data?.deep_link_value) return;
  const text = (name: string) => (data[name] ? String(data[name]) : "");
  const origin = isDeferred ? EnumBrazeEventIds.install_from_where : EnumBrazeEventIds.from_where;

  switch (data.deep_link_value) {
    case EnumOneLinkValueType.USER_INVITE:
      return { event_id: EnumBrazeEventIds.user_invite, user_id: text("userId") };
    case EnumOneLinkValueType.INSTALL_FROM_WHERE:
      return { event_id: origin, company_name: text("deep_link_sub1") };
    default:
      return { event_id: origin, channel: text("deep_link_sub1") };
  }
}
