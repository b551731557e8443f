import { askOutside, onOutsideEvent, report } from "../operatorLink";
import type { Attribution, AttributionData, AttributionLink } from "./types";

interface Start {
  conversion: AttributionData;
  /** The link that led here: followed before the app ran. */
  link?: AttributionLink;
}

const linkHandlers = new Set<(link: AttributionLink) => void>();

let tellConversion: (data: AttributionData) => void;
const conversion = new Promise<AttributionData>((resolve) => {
  tellConversion = resolve;
});

const attribution: Attribution = {
  async startAttribution() {
    const response = await askOutside("attribution/start", { method: "POST" });
    const start: Start = await response.json();
    tellConversion(start.conversion);
    if (start.link) for (const handler of linkHandlers) handler(start.link);
    return "Success";
  },
  onAttributionLink(handler) {
    linkHandlers.add(handler);
    const stopListening = onOutsideEvent("attribution-link", handler);
    return () => {
      linkHandlers.delete(handler);
      stopListening();
    };
  },
  onInstallConversion(handler) {
    let isWanted = true;
    void conversion.then((data) => {
      if (isWanted) handler(data);
    });
    return () => {
      isWanted = false;
    };
  },
  onAppOpenAttribution: (handler) =>
    onOutsideEvent<AttributionLink>("attribution-link", ({ isDeferred, data }) => {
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
