import { useEffect } from "react";
import { useDeepLinkAmplitude } from "@/analytics/useDeepLinkAmplitude";
import { setUsetProperties } from "@/analytics/userProperties";
import { sendErrorExceptApollo, trackErrorBase } from "@/api/graphql/errorReports";
import { appsflyerInit } from "@/app/root/attribution/appsflyerInit";
import { useExternalDeferred } from "@/app/root/attribution/useExternalDeferred";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { onAttributionLink } from "@/platform/attribution";
import type { AttributionLink } from "@/platform/attribution/types";

/** User properties that describe the link which opened the app. */
function linkProperties({ isDeferred, data }: AttributionLink) {
  const members = Object.entries({ isDeferred, ...data }).filter(([, value]) => value !== null);
  return Object.fromEntries(members.map(([name, value]) => [`on_deeplink_${name}`, value]));
}

type Destination = { visitor: string } | { link: string } | undefined;

/**
 * `isDeferred`: the link led to the installation. Only such a link can contain a visitor's code or `deep_link_value`.
 */
export function getDestination({ isDeferred, data = {} }: AttributionLink): Destination {
  const text = (name: string) => (data[name] ? String(data[name]) : "");
  if (isDeferred && text("deep_link_sub1")) return { visitor: text("deep_link_sub1") };
  const link = (isDeferred && text("deep_link_value")) || text("deepLink") || text("af_dp");
  return link ? { link: decodeURIComponent(link) } : undefined;
}

/** Subscribes to the links of campaigns, invitations and partners, then starts the service that delivers them. */
export function useAppsFlyerDeepLink() {
  const { routeDeepLink } = useDeepLinkHandle();
  const { onRegisterVisitor } = useExternalDeferred();
  const { onLogEventDeepLinkValue } = useDeepLinkAmplitude();

  useEffect(
    () =>
      onAttributionLink((event) => {
        if (event.data) void setUsetProperties(linkProperties(event));
        else trackErrorBase({ error: new Error("An attribution link came without data") });
        try {
          onLogEventDeepLinkValue(event);
          const destination = getDestination(event);
          if (!destination) return;
          if ("visitor" in destination) void onRegisterVisitor(destination.visitor);
          else void routeDeepLink(destination.link);
        } catch (error) {
          sendErrorExceptApollo(error);
        }
      }),
    [routeDeepLink, onRegisterVisitor, onLogEventDeepLinkValue],
  );

  useEffect(() => {
    void appsflyerInit();
  }, []);
}
