import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { Platform } from "react-native";
import { EnumScreenNames, type RouteName } from "@/config/screenNames";
import { HeaderCloseButton } from "@/navigation/navigators/HeaderCloseButton";
import { colors } from "@/tokens/colors";
import { headerLight } from "@/ui/header/headerLight";

/** The screens of a stack in their order, each with its own options if it has any. */
export type StackScreens<Name = RegisteredRoute> = readonly (readonly [Name, NativeStackNavigationOptions?])[];

export const whiteBackground: NativeStackNavigationOptions = { contentStyle: { backgroundColor: colors.white } };
const withoutSwipeBack: NativeStackNavigationOptions = { gestureEnabled: false };
const withCloseButton: NativeStackNavigationOptions = {
  ...headerLight,
  headerShown: true,
  headerBackVisible: false,
  headerLeft: () => null,
  headerRight: () => <HeaderCloseButton />,
};
const withoutAndroidAnimation: NativeStackNavigationOptions = {
  animation: Platform.OS === "android" ? "none" : "default",
};

const S = EnumScreenNames;

export const rootScreens = [
  [S.NavigatorStackTabWrapper],
  [S.ScreenImageGallery, { ...withCloseButton, title: "사진 등록" }],
  [S.ScreenImageGalleryModal, { animation: "slide_from_bottom", gestureDirection: "vertical", presentation: "card" }],
  [S.ScreenProfileImagePicker, { animation: Platform.OS === "ios" ? "default" : "none" }],
] satisfies StackScreens<RouteName>;

/** The screens that any tab can open. They cover the tab bar. The tables below have the screens of one tab each. */
export const tabWrapperScreens = [
  [S.NavigatorTabMain],
  [S.ScreenAttendanceCampaign],
  [S.ScreenItemList],
  [S.ScreenPopularItemList],
  [S.ScreenRecentlyItemList],
  [S.ScreenLineup],
  [S.ScreenBrandEnd, whiteBackground],
  [S.SearchRelatedScreen, { animation: "none", ...whiteBackground }],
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
  [S.ScreenPurchase, withoutSwipeBack],
  [S.ScreenPurchaseSplitCheck],
  [S.ScreenPurchaseBrandPay],
  [S.ScreenMyAddress],
  [S.MyAccount, whiteBackground],
  [S.ScreenTossQuickTransfer],
  [S.ScreenPurchaseIamport],
  [S.ScreenPurchaseComplete, withoutSwipeBack],
  [S.ScreenMyPoint],
  [S.StackForMoment, whiteBackground],
  [S.ScreenItemDraft],
  [S.ScreenWebViewPayments, withoutSwipeBack],
  [S.ScreenKeywordSetting],
  [S.ScreenDidiRerud],
  [S.ScreenDidiRerudDeliveryRegistration],
  [S.ScreenDidiRerudPickupAddress],
  [S.ScreenVeskMile],
  [S.ScreenCommonWebView, whiteBackground],
  [S.ScreenMomentDetail],
  [S.ScreenMomentModifyComment],
  [S.ScreenSignUpFront, withoutSwipeBack],
  [S.ScreenExternalItemDetailWebView, withoutSwipeBack],
  [S.ScreenOradelTransactionRulesWebView, withoutSwipeBack],
  [S.ScreenOradelUsedConditionNoticeWebView, withoutSwipeBack],
  [S.ScreenCurationItemList],
  [S.ScreenStandAlone],
  [S.ScreenImagePicker, withoutAndroidAnimation],
  [S.ScreenGallery, withoutAndroidAnimation],
  [S.ScreenMyCouponList],
  [S.ScreenCouponCodeRegister],
] satisfies StackScreens<RouteName>;

export const momentScreens = [
  [S.ScreenMoment],
  [S.ScreenMomentDetail],
  [S.ScreenMomentRegistration],
  [S.ScreenMomentImageGallery],
  [S.ScreenSeller],
  [S.ScreenMomentModifyComment],
] satisfies StackScreens<RouteName>;

export const homeScreens = [
  [S.ScreenHome],
  [S.ScreenLuckDraw, { animation: "none", headerTransparent: true }],
  [S.ScreenErrorLoading, withoutSwipeBack],
  [S.ScreenPopupstoreList],
  [S.ScreenCommonWebView],
  [S.ScreenVeskCommission],
] satisfies StackScreens<RouteName>;

export const searchScreens = [[S.SearchScreen]] satisfies StackScreens<RouteName>;

export const sellScreens = [
  [S.ScreenSellMain],
  [S.ScreenSellerCertifiedAddress],
  [S.ScreenCommonWebView],
  [S.ScreenSellTossPage],
  [S.ScreenVeskCommission],
  [S.ScreenCertification],
] satisfies StackScreens<RouteName>;

export const myLikeScreens = [[S.ScreenMyLike]] satisfies StackScreens<RouteName>;

export const myScreens = [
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
] satisfies StackScreens<RouteName>;

type Stack =
  | typeof rootScreens
  | typeof tabWrapperScreens
  | typeof momentScreens
  | typeof homeScreens
  | typeof searchScreens
  | typeof sellScreens
  | typeof myLikeScreens
  | typeof myScreens;

/** All routes in these stacks. Each of them needs a screen. */
export type RegisteredRoute = Stack[number][0];
