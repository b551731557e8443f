import type { EventProperties } from "@/analytics/logEvent";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemDto } from "@/api/protocol/records/item";
import type { SearchItemParams } from "@/api/protocol/records/itemSearch";
import type { RouteName, ScreenName } from "@/config/screenNames";
import type { PaymentRequest } from "@/platform/payment/types";
import type { EnumMyType } from "@/routes/sellerTabs";
import type { Purchase } from "@/state/buying/checkout";
import type { ChatPurchase } from "@/state/messages/chat";

/** What opening the product page hands over; `itemDtoData` is drawn until the page's own answer is there. */
export interface ProductDetailParams {
  id: string;
  itemDtoData?: ItemDto;
  previousScreen?: ScreenName;
  /** What led here, for the page's events. */
  screen?: EnumAmplitudeReferral | ScreenName;
  amplitudeReferral?: EnumAmplitudeReferral | ScreenName | null;
  blockId?: string;
  campaign?: string;
  /** The title of the part of a page in which the card stood. */
  section?: string;
  keyword?: string;
}

/** For a route that is itself a navigator: which of its screens to open. */
export interface NavigatorParams {
  screen?: RouteName;
  params?: object;
  /** False keeps the navigator's first screen beneath the one that opens. */
  initial?: boolean;
  /** True goes back to the open screen of that name whatever it shows, and closes even a form above it. */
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

interface WebPageParams {
  /** The whole address. */
  path: string;
  /** Shown over pages that are not the store's. */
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

/** A seller as the opening page knows them. Their own page needs the id alone. */
export interface KnownSeller {
  id: string;
}

export interface MomentDetailParams {
  postId: string;
  /** Opens at the comments: at `commentId`, when one is named. */
  goToComment?: boolean;
  commentId?: string;
  /** An order's page opened it. */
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
  /** The items of the campaign `listId`, and what a tap on one adds to its event. */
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
  /** Without parameters when a tab's stack hands the address over as the route's path. */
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
  /** `product` is drawn as the caller knows it; without `payAmount`, with its price. */
  ScreenPurchaseComplete: { product: Purchase["item"]; payAmount?: number; purchaseId: string; buyNow: true };
  /** With `callbackModalCategory`, the way back reopens the sheet of the required terms. */
  ScreenWebViewPayments: { url: string; title?: string; callbackModalCategory?: "PaymentTerms" };
  ScreenPurchase: { purchaseId: string; item: Purchase["item"] | ChatPurchase["item"] };

  // Orders
  ScreenBuyInfo: { purchaseId: string };
  /** `remainingAt`: how long the buyer may still withdraw. */
  ScreenSellInfo: { purchaseId: string; remainingAt?: number };

  // Selling
  /** Without `item`, the draft is the one in `uploadSellingItemVar`. Only a `newItem` takes further photographs. */
  ScreenItemDraft: { newItem: boolean; isUpdate?: boolean; item?: { id: string } };
  /** With neither, the first pick: its first photograph also becomes the thumbnail. */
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

  // My page, addresses and accounts
}

/** A route without a row above takes no parameters. */
export type ScreenParams = {
  [Name in RouteName]: Name extends keyof ParamsOfScreens ? ParamsOfScreens[Name] : undefined;
};

/** What follows a route's name in a call that opens it. */
export type RouteArguments<Name extends RouteName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name]]
  : [params: ScreenParams[Name]];
