import { StackActions, useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import { EnumScreenNames, type RouteName } from "@/config/screenNames";
import { checkoutPurchase } from "@/features/payment/purchase/checkoutPurchase";
import { goBackOrHome } from "@/routes/linkNavigator";
import { typeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import type { Purchase } from "@/state/buying/checkout";
import { showOnScreen } from "@/state/buying/openPayments";
import { runInFront } from "@/state/pageVar";

export type ShowCompletion = ReturnType<typeof usePaymentNavigation>["showCompletion"];

const screensAboveCheckout: readonly string[] = [
  EnumScreenNames.ScreenPurchaseSplitCheck,
  EnumScreenNames.ScreenPurchaseIamport,
  EnumScreenNames.ScreenTossQuickTransfer,
  EnumScreenNames.ScreenPurchaseComplete,
] satisfies RouteName[];

/** The navigation at the end of every payment method. */
export function usePaymentNavigation() {
  const navigation = useNavigation();

  return useMemo(() => {
    // Shown wherever the user is, because they have paid.
    const navigate = typeCastedNavigate(navigation);

    function showCompletion({ id, item, payAmount }: Pick<Purchase, "id" | "item" | "payAmount">) {
      // Until the completion screen has loaded.
      showOnScreen(id);
      navigate(EnumScreenNames.ScreenPurchaseComplete, { product: item, payAmount, purchaseId: id, buyNow: true });
    }

    /** Goes back. If another screen is in front, waits until this one is, so that the other screen is not closed. */
    function leavePage() {
      if (navigation.isFocused()) return goBackOrHome(navigation);
      const unsubscribe = navigation.addListener("focus", () => {
        unsubscribe();
        goBackOrHome(navigation);
      });
    }

    /** Closes the completion screen and the payment's pages below it. */
    function returnToCheckout() {
      navigation.dispatch(({ routes, index }) => {
        const checkoutIndex = routes.findLastIndex(({ name }) => !screensAboveCheckout.includes(name));
        return StackActions.pop(index - checkoutIndex);
      });
    }

    /** True if the calling screen or the checkout below it is in front. False after the buyer has followed a link. */
    function isCheckoutInFront({ id }: Purchase) {
      if (navigation.isFocused()) return true;
      const { routes, index } = navigation.getState() ?? { routes: [], index: 0 };
      return routes[index]?.name === EnumScreenNames.ScreenPurchase && runInFront(checkoutPurchase)?.id === id;
    }

    return { showCompletion, leavePage, returnToCheckout, isCheckoutInFront };
  }, [navigation]);
}
