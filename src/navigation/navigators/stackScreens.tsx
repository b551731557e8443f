import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { Platform } from "react-native";
import { EnumScreenNames, type RouteName } from "@/config/screenNames";
import { HeaderCloseButton } from "@/navigation/navigators/HeaderCloseButton";
import { colors } from "@/tokens/colors";
import { headerLight } from "@/ui/header/headerLight";

/** The screens of one stack in their order, each with the options that differ from the stack's own. */
export type StackScreens<Name = RegisteredRoute> = readonly (readonly [Name, NativeStackNavigationOptions?])[];

export const onWhite: NativeStackNavigationOptions = { contentStyle: { backgroundColor: colors.white } };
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

export const rootScreens = [
  [S.NavigatorStackTabWrapper],
  [S.ScreenImageGallery, { ...closable, title: "사진 등록" }],
  [S.ScreenImageGalleryModal, { animation: "slide_from_bottom", gestureDirection: "vertical", presentation: "card" }],
  [S.ScreenProfileImagePicker, { animation: Platform.OS === "ios" ? "default" : "none" }],
] satisfies StackScreens<RouteName>;

export const tabWrapperScreens = [
  [S.NavigatorTabMain],
  [S.ScreenAttendanceCampaign],
  [S.ScreenItemList],
  [S.ScreenPopularItemList],
  [S.ScreenRecentlyItemList],
  [S.ScreenLineup],
  [S.ScreenBrandEnd, onWhite],
  [S.SearchRelatedScreen, { animation: "none", ...onWhite }],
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
  [S.MyAccount, onWhite],
  [S.ScreenTossQuickTransfer],
  [S.ScreenPurchaseIamport],
  [S.ScreenPurchaseComplete, locked],
  [S.ScreenMyPoint],
  [S.StackForMoment, onWhite],
  [S.ScreenItemDraft],
  [S.ScreenWebViewPayments, locked],
  [S.ScreenKeywordSetting],
  [S.ScreenDidiRerud],
  [S.ScreenDidiRerudDeliveryRegistration],
  [S.ScreenDidiRerudPickupAddress],
  [S.ScreenVeskMile],
  [S.ScreenCommonWebView, onWhite],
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
  [S.ScreenErrorLoading, locked],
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

/** The routes that stand in a stack. Each of them needs a screen. */
export type RegisteredRoute = Stack[number][0];
