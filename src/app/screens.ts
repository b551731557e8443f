import { NavigatorStackTabWrapper } from "@/app/navigators/NavigatorStackTabWrapper";
import { appConfig } from "@/config/appConfig";
import { ScreenHome } from "@/features/home/ScreenHome";
import { NavigatorTabMain } from "@/navigation/navigators/NavigatorTabMain";
import { onDemand } from "@/navigation/navigators/onDemand";
import { StackForMoment } from "@/navigation/navigators/StackForMoment";
import type { ScreenTable } from "@/navigation/navigators/screens";

const luckyDraw = onDemand(() =>
  import("@/features/luckyDraw/ScreenLuckyDrawLanding").then((module) => module.ScreenLuckyDrawLanding),
);

const webPage = onDemand(() =>
  import("@/features/webView/ScreenWebViewCommon").then((module) => module.ScreenWebViewCommon),
);

const profileImagePicker = onDemand(() =>
  import("@/features/photos/profile/ScreenImagePicker").then((module) => module.ScreenImagePicker),
);

/** The settings of a development build also have rows for developers. */
const settings = onDemand(() =>
  appConfig.IS_DEVELOPMENT
    ? import("@/dev/block/DeveloperBlock").then((module) => module.DeveloperSetting)
    : import("@/features/settings/MySetting").then((module) => module.MySetting),
);

/** The component of each route. All except Home are loaded when first opened, so that the app starts faster. */
export const screens: ScreenTable = {
  NavigatorStackTabWrapper,
  NavigatorTabMain,
  ScreenHome,
  ScreenErrorLoading: onDemand(() =>
    import("@/app/startup/ScreenErrorLoading").then((module) => module.ScreenErrorLoading),
  ),
  ScreenBuyInfo: onDemand(() => import("@/features/orders/buyer/ScreenBuyInfo").then((module) => module.ScreenBuyInfo)),
  ScreenSellInfo: onDemand(() =>
    import("@/features/orders/seller/ScreenSellInfo").then((module) => module.ScreenSellInfo),
  ),
  ScreenMyBuy: onDemand(() => import("@/features/orders/history/ScreenMyBuy").then((module) => module.ScreenMyBuy)),
  ScreenMySell: onDemand(() => import("@/features/orders/history/ScreenMySell").then((module) => module.ScreenMySell)),
  ScreenMyLike: onDemand(() => import("@/features/liked/ScreenMyLike").then((module) => module.Dev_ScreenMyLikeItems)),
  ScreenMy: onDemand(() => import("@/features/myPage/ScreenMy").then((module) => module.ScreenMy)),
  ScreenMySetting: settings,
  ScreenHaptic: onDemand(() => import("@/dev/Haptic").then((module) => module.Haptic)),
  ScreenPopupExample: onDemand(() => import("@/dev/popups/PopupExample").then((module) => module.PopupExample)),
  ScreenMyAddress: onDemand(() => import("@/features/addresses/MyAddress").then((module) => module.MyAddress)),
  MyAccount: onDemand(() => import("@/features/payoutAccounts/MyAccount").then((module) => module.MyAccount)),
  ScreenStandAlone: onDemand(() =>
    import("@/features/home/standAlone/ScreenStandAlone").then((module) => module.ScreenStandAlone),
  ),
  ScreenNotification: onDemand(() =>
    import("@/features/notifications/centre/ScreenNotification").then((module) => module.ScreenNotification),
  ),
  ScreenKeywordSetting: onDemand(() =>
    import("@/features/notifications/keywordSettings/ScreenKeywordSetting").then(
      (module) => module.ScreenKeywordSetting,
    ),
  ),
  MyNotiSetting: onDemand(() =>
    import("@/features/notifications/settings/ScreenMyNotiSetting").then((module) => module.ScreenMyNotiSetting),
  ),
  ScreenLuckyDrawLanding: luckyDraw,
  ScreenLuckDraw: luckyDraw,
  ScreenAttendanceCampaign: onDemand(() =>
    import("@/features/attendance/ScreenAttendanceCampaign").then((module) => module.ScreenAttendanceCampaign),
  ),
  ScreenMyPoint: onDemand(() => import("@/features/points/ScreenMyPoint").then((module) => module.ScreenMyPoint)),
  ScreenMyCouponList: onDemand(() =>
    import("@/features/coupons/box/ScreenMyCouponList").then((module) => module.ScreenMyCouponList),
  ),
  ScreenCouponCodeRegister: onDemand(() =>
    import("@/features/coupons/box/ScreenMyCouponList").then((module) => module.ScreenCouponCodeRegister),
  ),
  ScreenPopupstoreList: onDemand(() =>
    import("@/features/home/popupStore/ScreenPopupstoreList").then((module) => module.ScreenPopupstoreList),
  ),
  ScreenItemList: onDemand(() =>
    import("@/features/itemLists/campaign/ScreenItemList").then((module) => module.ScreenItemList),
  ),
  ScreenRecentlyItemList: onDemand(() =>
    import("@/features/itemLists/recent/ScreenRecentlyItemList").then((module) => module.ScreenRecentlyItemList),
  ),
  ScreenCurationItemList: onDemand(() =>
    import("@/features/itemLists/curation/ScreenCurationItemList").then((module) => module.ScreenCurationItemList),
  ),
  ScreenPopularItemList: onDemand(() =>
    import("@/features/itemLists/popular/ScreenPopularItemList").then((module) => module.ScreenPopularItemList),
  ),
  ScreenLineup: onDemand(() =>
    import("@/features/itemLists/lineup/ScreenLineup").then((module) => module.ScreenLineup),
  ),
  ScreenBrandEnd: onDemand(() =>
    import("@/features/brands/page/ScreenBrandEnd").then((module) => module.ScreenBrandEnd),
  ),
  ScreenSeller: onDemand(() => import("@/features/sellers/ScreenSeller").then((module) => module.ScreenSeller)),
  SearchScreen: onDemand(() =>
    import("@/features/search/results/ScreenSearch").then((module) => module.Dev_ScreenSearch),
  ),
  SearchRelatedScreen: onDemand(() =>
    import("@/features/search/entry/ScreenSearchRelated").then((module) => module.Dev_ScreenSearchRelated),
  ),
  ScreenLineUpSearch: onDemand(() =>
    import("@/features/search/lineups/ScreenLineUpSearch").then((module) => module.ScreenLineUpSearch),
  ),
  ScreenSignUpFront: onDemand(() =>
    import("@/features/signUp/ScreenSignUpFront").then((module) => module.ScreenSignUpFront),
  ),
  ScreenCertification: onDemand(() =>
    import("@/features/certification/ScreenCertification").then((module) => module.ScreenCertification),
  ),
  ScreenSellTossPage: onDemand(() =>
    import("@/features/certification/brandPay/ScreenSellTossPage").then((module) => module.ScreenSellTossPage),
  ),
  ScreenSellerCertifiedAddress: onDemand(() =>
    import("@/features/certification/address/ScreenSellerCertifiedAddress").then(
      (module) => module.ScreenSellerCertifiedAddress,
    ),
  ),
  ScreenPurchase: onDemand(() => import("@/features/checkout/ScreenPurchase").then((module) => module.ScreenPurchase)),
  ScreenPurchaseIamport: onDemand(() =>
    import("@/features/payment/agency/ScreenPurchaseIamport").then((module) => module.ScreenPurchaseIamport),
  ),
  ScreenTossQuickTransfer: onDemand(() =>
    import("@/features/payment/quickTransfer/ScreenTossQuickTransfer").then((module) => module.ScreenTossQuickTransfer),
  ),
  ScreenPurchaseBrandPay: onDemand(() =>
    import("@/features/payment/brandPay/ScreenPurchaseBrandPay").then((module) => module.ScreenPurchaseBrandPay),
  ),
  ScreenPurchaseSplitCheck: onDemand(() =>
    import("@/features/payment/split/ScreenPurchaseSplitCheck").then((module) => module.ScreenPurchaseSplitCheck),
  ),
  ScreenPurchaseComplete: onDemand(() =>
    import("@/features/payment/complete/PurchaseComplete").then((module) => module.PurchaseComplete),
  ),
  ScreenWebViewPayments: onDemand(() =>
    import("@/features/paymentTerms/ScreenWebViewPayments").then((module) => module.ScreenWebViewPayments),
  ),
  ScreenChatRoomList: onDemand(() =>
    import("@/features/chat/list/ScreenChatRoomList").then((module) => module.ScreenChatRoomList),
  ),
  ScreenChatRoom: onDemand(() =>
    import("@/features/chat/room/ScreenChattingRoom").then((module) => module.ScreenChattingRoom),
  ),
  ScreenChatImageGallery: onDemand(() =>
    import("@/features/chat/gallery/ScreenChatRoomGallery").then((module) => module.ScreenChatRoomGallery),
  ),
  ScreenProductDetail: onDemand(() =>
    import("@/features/product/ScreenProductDetail").then((module) => module.ScreenProductDetail),
  ),
  StackForMoment,
  ScreenMoment: onDemand(() => import("@/features/community/feed/ScreenMoment").then((module) => module.ScreenMoment)),
  ScreenMomentDetail: onDemand(() =>
    import("@/features/community/detail/ScreenMomentDetail").then((module) => module.ScreenMomentDetail),
  ),
  ScreenMomentModifyComment: onDemand(() =>
    import("@/features/community/comments/ScreenMomentModifyComment").then(
      (module) => module.ScreenMomentModifyComment,
    ),
  ),
  ScreenMomentImageGallery: onDemand(() =>
    import("@/features/postWriting/gallery/ScreenMomentImageGallery").then((module) => module.ScreenMomentImageGallery),
  ),
  ScreenMomentRegistration: onDemand(() =>
    import("@/features/postWriting/form/ScreenMomentRegistration").then((module) => module.ScreenMomentRegistration),
  ),
  ScreenReviewImageGallery: onDemand(() =>
    import("@/features/reviews/gallery/ScreenReviewImageGallery").then((module) => module.ScreenReviewImageGallery),
  ),
  ScreenReviewForm: onDemand(() =>
    import("@/features/reviews/form/ScreenReviewForm").then((module) => module.ScreenReviewForm),
  ),
  ScreenSellMain: onDemand(() =>
    import("@/features/selling/tab/ScreenSellMain").then((module) => module.ScreenSellMain),
  ),
  ScreenItemDraft: onDemand(() =>
    import("@/features/selling/form/ScreenItemDraft").then((module) => module.ScreenItemDraft),
  ),
  ScreenGallery: onDemand(() =>
    import("@/features/selling/photos/gallery/ScreenGallery").then((module) => module.ScreenGallery),
  ),
  ScreenImagePicker: profileImagePicker,
  ScreenProfileImagePicker: profileImagePicker,
  ScreenImageGallery: onDemand(() =>
    import("@/features/photos/viewer/ScreenImageGallery").then((module) => module.ScreenImageGallery),
  ),
  ScreenImageGalleryModal: onDemand(() =>
    import("@/features/photos/viewer/ScreenImageGalleryModal").then((module) => module.ScreenImageGalleryModal),
  ),
  ScreenVeskCommission: onDemand(() =>
    import("@/features/consignment/landing/ScreenVeskCommission").then((module) => module.ScreenVeskCommission),
  ),
  ScreenDidiRerud: onDemand(() =>
    import("@/features/consignment/history/ScreenDidiRerud").then((module) => module.ScreenDidiRerud),
  ),
  ScreenDidiRerudDeliveryRegistration: onDemand(() =>
    import("@/features/consignment/shipping/invoice/ScreenDidiRerudDeliveryRegistration").then(
      (module) => module.ScreenDidiRerudDeliveryRegistration,
    ),
  ),
  ScreenDidiRerudPickupAddress: onDemand(() =>
    import("@/features/consignment/shipping/addresses/ScreenDidiRerudPickupAddress").then(
      (module) => module.ScreenDidiRerudPickupAddress,
    ),
  ),
  ScreenVeskMile: onDemand(() =>
    import("@/features/consignment/shipping/pickup/ScreenVeskMile").then((module) => module.ScreenVeskMile),
  ),
  ScreenCommonWebView: webPage,
  ScreenExternalItemDetailWebView: webPage,
  ScreenOradelTransactionRulesWebView: webPage,
  ScreenOradelUsedConditionNoticeWebView: webPage,
};
