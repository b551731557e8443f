import { report } from "../operatorLink";
import type { Analytics } from "./types";

const sessionId = Math.floor(Date.now() / 1000);

const logEvent: Analytics["logEvent"] = async (event, parameters = {}) => report("analytics", { event, parameters });

const analytics: Analytics = {
  logEvent,
  logScreenView: (name) => logEvent("screen_view", { screen_name: name, screen_class: name }),
  logAppOpen: () => logEvent("app_open"),
  logViewItem: (parameters) => logEvent("view_item", { ...parameters }),
  logSearch: (searchTerm) => logEvent("search", { search_term: searchTerm }),
  logPurchase: (parameters) => logEvent("purchase", { ...parameters }),
  setAnalyticsUserId: async (userId) => report("analytics", { userId }),
  setAnalyticsUserProperties: async (userProperties) => report("analytics", { userProperties }),
  getAnalyticsSessionId: async () => sessionId,
};

export const {
  logScreenView,
  logAppOpen,
  logViewItem,
  logSearch,
  logPurchase,
  setAnalyticsUserId,
  setAnalyticsUserProperties,
  getAnalyticsSessionId,
} = analytics;
export { logEvent };
