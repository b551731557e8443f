import { onOutsideServiceEvent, report, requestOutsideService } from "../operatorLink";
import type { Attribution, AttributionData, AttributionLink } from "./types";

interface StartResponse {
  conversion: AttributionData;
  /** The link that was followed before the app started. */
  link?: AttributionLink;
}

const linkHandlers = new Set<(link: AttributionLink) => void>();

let resolveConversion: (data: AttributionData) => void;
const conversion = new Promise<AttributionData>((resolve) => {
  resolveConversion = resolve;
});

const attribution: Attribution = {
  async startAttribution() {
    const response = await requestOutsideService("attribution/start", { method: "POST" });
    const start: StartResponse = await response.json();
    resolveConversion(start.conversion);
    if (start.link) for (const handler of linkHandlers) handler(start.link);
    return "Success";
  },
  onAttributionLink(handler) {
    linkHandlers.add(handler);
    const stopListening = onOutsideServiceEvent("attribution-link", handler);
    return () => {
      linkHandlers.delete(handler);
      stopListening();
    };
  },
  onInstallConversion(handler) {
    let isSubscribed = true;
    void conversion.then((data) => {
      if (isSubscribed) handler(data);
    });
    return () => {
      isSubscribed = false;
    };
  },
  onAppOpenAttribution: (handler) =>
    onOutsideServiceEvent<AttributionLink>("attribution-link", ({ isDeferred, data }) => {
      if (!isDeferred && data) handler(data);
    }),
  logAttributionEvent: async (event, values) => report("attribution", { event, values }),
  setAttributionUser: (user) => report("attribution", { user }),
  setAttributionData: (data) => report("attribution", { data }),
  setUninstallToken: async (uninstallToken) => report("attribution", { uninstallToken }),
};

export const {
  startAttribution,
  onAttributionLink,
  onInstallConversion,
  onAppOpenAttribution,
  logAttributionEvent,
  setAttributionUser,
  setAttributionData,
  setUninstallToken,
} = attribution;
