export const EnumAppsFlyerEventIds = {
  ViewHomeTab: "view_home_tab",
  TapMainBanner: "tap_main_banner",
  ViewItemList: "view_item_list",
  ViewItemPage: "view_item_page",
  TapHomeShorcut: "tap_home_shortcut",
  ViewSearchResult: "view_search_result",
  CompleteSellerRegistration: "complete_seller_registration",
  CompletePublishItem: "complete_publish_item",
  tap_bottom_banner: "tap_bottom_banner",
  searchKeywordWithResultItems: "search_keyword_with_result_items",
} as const;
export type EnumAppsFlyerEventIds = (typeof EnumAppsFlyerEventIds)[keyof typeof EnumAppsFlyerEventIds];

/** Sent only to the attribution service. */
export const EnumAppsflyerEvent = {
  OnAppFirstOpen: "onAppFirstOpen",
  OnAppPopupNotice: "OnAppPopupNotice",
  AF_COMPLETE_REGISTRATION: "af_complete_registration",
  AF_LOGIN: "af_login",
} as const;
export type EnumAppsflyerEvent = (typeof EnumAppsflyerEvent)[keyof typeof EnumAppsflyerEvent];
