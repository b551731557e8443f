import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { Platform } from "react-native";
import { EnumScreenNames, type RouteName } from "@/config/screenNames";
import { HeaderCloseButton } from "@/navigation/navigators/HeaderCloseButton";
import { headerLight } from "@/ui/header/headerLight";

/** The screens of one stack in their order, each with the options that differ from the stack's own. */
export type StackScreens = readonly (readonly [RouteName, NativeStackNavigationOptions?])[];

const white: NativeStackNavigationOptions = { contentStyle: { backgroundColor: "#fff" } };
const locked: NativeStackNavigationOptions = { gestureEnabled: false };
const closable: NativeStackNavigationOptions = {
  ...headerLight,
  headerShown: true,
  headerBackVisible: false,
  headerLeft: () => null,
  headerRight: () => <HeaderCloseButton />,
};
const picker: NativeStackNavigationOptions = { animation: Platform.OS === "android" ? "none" : "default" };

const S = EnumScreenNames;

export const rootScreens: StackScreens = [
  [S.NavigatorStackTabWrapper],
  [S.ScreenImageGallery, { ...closable, title: "사진 등록" }],
  [S.ScreenImageGalleryModal, { animation: "slide_from_bottom", gestureDirection: "vertical", presentation: "card" }],
  [S.ScreenProfileImagePicker, { animation: Platform.OS === "ios" ? "default" : "none" }],
];

export const tabWrapperScreens: StackScreens = [
  [S.NavigatorTabMain],
  [S.ScreenAttendanceCampaign],
  [S.ScreenItemList],
  [S.ScreenPopularItemList],
  [S.ScreenRecentlyItemList],
  [S.ScreenLineup],
  [S.ScreenBrandEnd, white],
  [S.SearchRelatedScreen, { animation: "none", ...white }],
  [S.ScreenProductDetail],
  [S.ScreenLuckyDrawLanding],
  [S.ScreenLineUpSearch],
  [S.ScreenNotification],
  [S.ScreenChatRoomList],
  [S.ScreenSeller],
  [S.ScreenSellInfo],
  [S.ScreenBuyInfo],
  [S.ScreenReviewForm],
  [S.ScreenReviewImageGallery],
  [S.ScreenChatRoom],
  [S.ScreenChatImageGallery],
  [S.ScreenPurchase, locked],
  [S.ScreenPurchaseSplitCheck],
  [S.ScreenPurchaseBrandPay],
  [S.ScreenMyAddress],
  [S.MyAccount, white],
  [S.ScreenTossQuickTransfer],
  [S.ScreenPurchaseIamport],
  [S.ScreenPurchaseComplete, locked],
  [S.ScreenMyPoint],
  [S.StackForMoment, white],
  [S.ScreenItemDraft],
  [S.ScreenWebViewPayments, locked],
  [S.ScreenKeywordSetting],
  [S.ScreenDidiRerud],
  [S.ScreenDidiRerudDeliveryRegistration],
  [S.ScreenDidiRerudPickupAddress],
  [S.ScreenVeskMile],
  [S.ScreenCommonWebView, white],
  [S.ScreenMomentDetail],
  [S.ScreenMomentModifyComment],
  [S.ScreenSignUpFront, locked],
  [S.ScreenExternalItemDetailWebView, locked],
  [S.ScreenOradelTransactionRulesWebView, locked],
  [S.ScreenOradelUsedConditionNoticeWebView, locked],
  [S.ScreenCurationItemList],
  [S.ScreenStandAlone],
  [S.ScreenImagePicker, picker],
  [S.ScreenGallery, picker],
  [S.ScreenMyCouponList],
  [S.ScreenCouponCodeRegister],
];

export const momentScreens: StackScreens = [
  [S.ScreenMoment],
  [S.ScreenMomentDetail],
  [S.ScreenMomentRegistration],
  [S.ScreenMomentImageGallery],
  [S.ScreenSeller],
  [S.ScreenMomentModifyComment],
];

export const homeScreens: StackScreens = [
  [S.ScreenHome],
  [S.ScreenLuckDraw, { animation: "none", headerTransparent: true }],
  [S.ScreenErrorLoading, locked],
  [S.ScreenPopupstoreList],
  [S.ScreenCommonWebView],
  [S.ScreenVeskCommission],
];

export const searchScreens: StackScreens = [[S.SearchScreen]];

export const sellScreens: StackScreens = [
  [S.ScreenSellMain],
  [S.ScreenSellerCertifiedAddress],
  [S.ScreenCommonWebView],
  [S.ScreenSellTossPage],
  [S.ScreenVeskCommission],
  [S.ScreenCertification],
];

export const myLikeScreens: StackScreens = [[S.ScreenMyLike]];

export const myScreens: StackScreens = [
  [S.ScreenMy],
  [S.ScreenMySetting],
  [S.MyNotiSetting],
  [S.ScreenMyBuy],
  [S.ScreenMyLike],
  [S.ScreenPopupExample],
  [S.ScreenHaptic],
  [S.ScreenMySell],
  [S.ScreenMoment],
  [S.ScreenMomentDetail],
  [S.ScreenMomentRegistration],
  [S.ScreenMomentImageGallery],
  [S.ScreenSeller],
  [S.ScreenMomentModifyComment],
  [S.ScreenReviewForm],
];
