import * as firebase from "@react-native-firebase/analytics";
import type { Analytics } from "./types";

const sdk = () => firebase.getAnalytics();

const analytics: Analytics = {
  logEvent: async (name, parameters) => firebase.logEvent(sdk(), name, parameters),
  logScreenView: (name) => firebase.logScreenView(sdk(), { screen_name: name, screen_class: name }),
  logAppOpen: () => firebase.logAppOpen(sdk()),
  logViewItem: (parameters) => firebase.logViewItem(sdk(), parameters),
  logSearch: (searchTerm) => firebase.logSearch(sdk(), { search_term: searchTerm }),
  logPurchase: (parameters) => firebase.logPurchase(sdk(), parameters),
  setAnalyticsUserId: (id) => firebase.setUserId(sdk(), id),
  setAnalyticsUserProperties: (properties) => firebase.setUserProperties(sdk(), properties),
  getAnalyticsSessionId: async () => (await firebase.getSessionId(sdk())) ?? undefined,
};

export const {
  logEvent,
  logScreenView,
  logAppOpen,
  logViewItem,
  logSearch,
  logPurchase,
  setAnalyticsUserId,
  setAnalyticsUserProperties,
  getAnalyticsSessionId,
} = analytics;
