import type { EventProperties } from "@/analytics/logEvent";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemDto } from "@/api/protocol/records/item";
import type { ScreenName } from "@/config/screenNames";

/** What opening the product page hands over; `itemDtoData` is drawn until the page's own answer is there. */
export interface ProductDetailParams {
  id: string;
  itemDtoData?: ItemDto;
  previousScreen?: ScreenName;
  /** What led here, for the page's events. */
  screen?: EnumAmplitudeReferral;
  amplitudeReferral?: EnumAmplitudeReferral | ScreenName | null;
  blockId?: string;
  campaign?: string;
  /** The title of the part of a page in which the card stood. */
  section?: string;
  keyword?: string;
}

/** For a route that is itself a navigator: which of its screens to open. */
export interface NavigatorParams {
  screen?: ScreenName;
  params?: object;
  /** False keeps the navigator's first screen beneath the one that opens. */
  initial?: boolean;
  /** True goes back to the screen when the navigator holds it already, instead of opening a second one. */
  pop?: boolean;
  /** The address that a web page screen shows. */
  path?: string;
}

/** The service with which a person signed in. */
export type LoginType = "naver" | "kakao" | "apple";

interface GalleryParams {
  uris: string[];
  initialPage?: number;
  /** Whose pictures they are. */
  nickname?: string;
}

interface OutsidePageParams {
  /** The whole address. */
  path: string;
}

interface ParamsOfScreens {
  ScreenStandAlone: { deckId: string };
  /** The items of the campaign `listId`, and what a tap on one adds to its event. */
  ScreenPopupstoreList: { listKey: string; listId?: string; amplitudeEvent?: EventProperties };
  ScreenProductDetail: ProductDetailParams;
  ScreenImageGalleryModal: GalleryParams;
  ScreenExternalItemDetailWebView: OutsidePageParams;
  ScreenOradelTransactionRulesWebView: OutsidePageParams;
  ScreenOradelUsedConditionNoticeWebView: OutsidePageParams;
  /** The campaign section whose items are listed. */
  ScreenItemList: { campaignId: string };
  ScreenSignUpFront: { loginType: LoginType };
  NavigatorTabMain: NavigatorParams | undefined;
  StackHome: NavigatorParams | undefined;
  StackSearch: NavigatorParams | undefined;
  StackSell: NavigatorParams | undefined;
  StackMyLike: NavigatorParams | undefined;
  StackMy: NavigatorParams | undefined;
}

export type ScreenParams = {
  [Name in ScreenName]: Name extends keyof ParamsOfScreens ? ParamsOfScreens[Name] : object | undefined;
};
