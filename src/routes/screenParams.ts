import type { EventProperties } from "@/analytics/logEvent";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemDto } from "@/api/protocol/records/item";
import type { SearchItemParams } from "@/api/protocol/records/itemSearch";
import type { RouteName, ScreenName } from "@/config/screenNames";
import type { PaymentRequest } from "@/platform/payment/types";
import type { EnumMyType } from "@/routes/sellerTabs";
import type { Purchase } from "@/state/buying/checkout";
import type { ChatPurchase } from "@/state/messages/chat";

/** `itemDtoData` is shown until the page has loaded its own data. */
export interface ProductDetailParams {
  id: string;
  itemDtoData?: ItemDto;
  previousScreen?: ScreenName;
  /** From where the page was opened, for its events. */
  screen?: EnumAmplitudeReferral | ScreenName;
  amplitudeReferral?: EnumAmplitudeReferral | ScreenName | null;
  blockId?: string;
  campaign?: string;
  /** The title of the page section with the tapped card. */
  section?: string;
  keyword?: string;
}

/** For a route that is itself a navigator: which of its screens opens. */
export interface NavigatorParams {
  screen?: RouteName;
  params?: object;
  /** False keeps the navigator's first screen below the one that opens. */
  initial?: boolean;
  /** True goes back to an open screen of this name, whatever it shows, and closes the screens above it. */
  pop?: boolean;
  /** The address that a web page screen shows. */
  path?: string;
}

/** The service with which the user signed in. */
export type LoginType = "naver" | "kakao" | "apple";

interface GalleryParams {
  uris: string[];
  initialPage?: number;
  /** The name of the user to whom the pictures belong. */
  nickname?: string;
}

interface WebPageParams {
  /** The whole address. */
  path: string;
  /** The header's title above pages that do not belong to the store. */
  headerTitle?: string;
}

/** The items that match all of the given lists. */
interface CurationParams
  extends Partial<Pick<SearchItemParams, "productIds" | "queries" | "categoryIds" | "designerIds" | "sellerIds">> {
  title?: string;
}

interface PopularProduct {
  id: string;
  name: string;
  thumbnailImage?: { url?: string | null } | null;
  mostViewedItemThumbnailImage?: { url?: string | null } | null;
}

/** Seller data from the previous page. The seller's page needs only the id. */
export interface KnownSeller {
  id: string;
}

export interface MomentDetailParams {
  postId: string;
  /** Scrolls to the comments, or to `commentId` if it is set. */
  goToComment?: boolean;
  commentId?: string;
  /** Set if the page of an order has opened the post. */
  postType?: "purchaseReview";
  /** The post has just been written: going back leads to the list of posts. */
  registered?: boolean;
  deepLink?: boolean;
  new?: boolean;
}

interface ParamsOfScreens {
  // Navigators
  NavigatorTabMain: NavigatorParams | undefined;
  StackHome: NavigatorParams | undefined;
  StackSearch: NavigatorParams | undefined;
  StackSell: (NavigatorParams & { afterLogin?: boolean }) | undefined;
  StackMyLike: NavigatorParams | undefined;
  StackMy: NavigatorParams | undefined;

  // Home
  ScreenStandAlone: { deckId: string };
  /** Shows the items of campaign `listId`. Events of taps also contain `amplitudeEvent`. */
  ScreenPopupstoreList: { listKey: string; listId?: string; amplitudeEvent?: EventProperties };

  // Items, brands and sellers
  ScreenProductDetail: ProductDetailParams;
  /** The campaign section whose items are listed. */
  ScreenItemList: { campaignId: string };
  ScreenCurationItemList: CurationParams | undefined;
  ScreenPopularItemList: { title?: string; product: PopularProduct; designerId: string };
  ScreenBrandEnd: { designerId: string; previousScreen?: ScreenName };
  ScreenLineup: { lineup: { name?: string; productIds?: string[] }; previousScreen?: ScreenName };
  ScreenSeller: {
    id?: string;
    seller?: KnownSeller | null;
    screen?: EnumAmplitudeReferral;
    initialTab?: EnumMyType;
  };

  // Photographs
  ScreenImageGallery: GalleryParams;
  ScreenImageGalleryModal: GalleryParams;

  // Web pages
  /** Without parameters if a tab's stack passes the address as the route's path. */
  ScreenCommonWebView: WebPageParams | undefined;
  ScreenExternalItemDetailWebView: WebPageParams;
  ScreenOradelTransactionRulesWebView: WebPageParams;
  ScreenOradelUsedConditionNoticeWebView: WebPageParams;

  // Becoming a member and a seller
  ScreenSignUpFront: { loginType: LoginType } | undefined;
  /** With `choosingMethods` the page offers both an account and a card, whichever step is open. */
  ScreenSellTossPage: { choosingMethods?: boolean } | undefined;

  // Checkout and payment
  ScreenPurchaseIamport: { payData: PaymentRequest; purchase: Purchase };
  ScreenTossQuickTransfer: { purchase: Purchase };
  /** Shows `product` as it is passed. Without `payAmount`, shows its price. */
  ScreenPurchaseComplete: { product: Purchase["item"]; payAmount?: number; purchaseId: string; buyNow: true };
  ScreenWebViewPayments: { url: string; title?: string };
  ScreenPurchase: { purchaseId: string; item: Purchase["item"] | ChatPurchase["item"] };

  // Orders
  ScreenBuyInfo: { purchaseId: string };
  /** `remainingAt`: how long the buyer can still cancel. */
  ScreenSellInfo: { purchaseId: string; remainingAt?: number };

  // Selling
  /** Without `item`, the draft is the one in `uploadSellingItemVar`. Photos can be added only to a `newItem`. */
  ScreenItemDraft: { newItem: boolean; isUpdate?: boolean; item?: { id: string } };
  /** Without either flag, the first selected photo also becomes the thumbnail. */
  ScreenGallery: { isAddingPhotos?: boolean; isEditingThumbnail?: boolean } | undefined;

  // Consignment
  ScreenDidiRerudDeliveryRegistration: { requestedItemId: string };
  /** `return` true chooses where an item is collected; otherwise, where it is returned to. */
  ScreenDidiRerudPickupAddress: { return?: boolean } | undefined;

  // Chat
  ScreenChatRoom: { chatRoomId: string; chatRoomIdx: number; firebaseId: string; nickname?: string };
  ScreenChatImageGallery: { chatRoomId: string; chatRoomIdx: number; firebaseId: string };

  // Community
  StackForMoment: NavigatorParams | undefined;
  ScreenMoment: { title?: string } | undefined;
  ScreenMomentDetail: MomentDetailParams;
  ScreenMomentModifyComment: { commentId: string; initContent?: string };

  // Writing posts and reviews
  /** With `postId`, for a post that is being edited. */
  ScreenMomentImageGallery: { postId?: string } | undefined;
  ScreenMomentRegistration: { postId?: string; content?: string } | undefined;
  /** The review itself is in `reviewPostVar`, its photographs in `momentImageVar`. */
  ScreenReviewForm: { mode: "write" | "modify" };
  ScreenReviewImageGallery: { postId?: string } | undefined;

  // Notifications and events
  ScreenKeywordSetting: { routeDeepLink?: boolean; listTitle?: string } | undefined;
  ScreenLuckyDrawLanding: { params?: { luckDrawId: string; afterLogin?: boolean } } | undefined;
  ScreenAttendanceCampaign: { attendanceCampaignId: string; participate?: boolean };
  ScreenMyCouponList: { couponCode?: string | null; openCouponCodeRegister?: string | null } | undefined;
}

/** A route without a row above takes no parameters. */
export type ScreenParams = {
  [Name in RouteName]: Name extends keyof ParamsOfScreens ? ParamsOfScreens[Name] : undefined;
};

/** The arguments after the route's name in a call that opens it. */
export type RouteArguments<Name extends RouteName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name]]
  : [params: ScreenParams[Name]];
