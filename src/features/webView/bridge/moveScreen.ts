import { CommonActions } from "@react-navigation/native";
import { EnumScreenNames, type RouteName } from "@/config/screenNames";
import type { Navigation } from "@/features/webView/bridge/host";
import type { Payload } from "@/features/webView/bridge/message";
import { resumeWork } from "@/navigation/unfinished/openWork";

const S = EnumScreenNames;

/** Screens that only the app itself opens: nobody can leave the first one, and the others continue an earlier step. */
const closedToPages: readonly string[] = [
  S.ScreenErrorLoading,
  S.ScreenPurchase,
  S.ScreenPurchaseSplitCheck,
  S.ScreenPurchaseBrandPay,
  S.ScreenPurchaseIamport,
  S.ScreenTossQuickTransfer,
  S.ScreenWebViewPayments,
  S.ScreenPurchaseComplete,
  S.ScreenSignUpFront,
  S.ScreenSellerCertifiedAddress,
  S.ScreenSellTossPage,
  S.ScreenItemDraft,
  S.ScreenGallery,
  S.ScreenImagePicker,
  S.ScreenProfileImagePicker,
  S.ScreenReviewForm,
  S.ScreenReviewImageGallery,
  S.ScreenMomentRegistration,
  S.ScreenMomentModifyComment,
  S.ScreenDidiRerudDeliveryRegistration,
  S.ScreenDidiRerudPickupAddress,
] satisfies RouteName[];

const routeNames: readonly string[] = Object.values(S);

const isRouteName = (name: unknown): name is string => typeof name === "string" && routeNames.includes(name);

/** Returns a function that opens the requested screen, or undefined if pages may not open it. */
export function createMove({ stack, screen }: Payload, navigation: Pick<Navigation, "dispatch">) {
  if (!isRouteName(stack) || [stack, screen].some((name) => closedToPages.includes(String(name)))) return undefined;
  const params = { screen: isRouteName(screen) ? screen : undefined, initial: false };
  return () => {
    // A second gallery would clear the post that is being written.
    if ([stack, screen].includes(S.ScreenMomentImageGallery) && resumeWork("post", navigation)) return;
    navigation.dispatch(CommonActions.navigate(stack, params));
  };
}
