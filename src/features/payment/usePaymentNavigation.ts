import { StackActions, useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import { EnumScreenNames } from "@/config/screenNames";
import { goBackOrHome } from "@/routes/linkNavigator";
import { typeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import type { Purchase } from "@/state/buying/checkout";

export type ShowCompletion = ReturnType<typeof usePaymentNavigation>["showCompletion"];

/** The navigation at the end of every payment method. */
export function usePaymentNavigation() {
  const navigation = useNavigation();

  return useMemo(() => {
    // Shown wherever the user is, because they have paid.
    const navigate = typeCastedNavigate(navigation);

    function showCompletion({ id, item, payAmount }: Pick<Purchase, "id" | "item" | "payAmount">) {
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

    /** Also closes a provider's page that is above the checkout. */
    function returnToCheckout() {
      navigation.dispatch(({ routes, index }) => {
        const checkoutIndex = routes.findLastIndex(({ name }) => name === EnumScreenNames.ScreenPurchase);
        return checkoutIndex < 0 ? StackActions.pop() : StackActions.pop(index - checkoutIndex);
      });
    }

    return { showCompletion, leavePage, returnToCheckout };
  }, [navigation]);
}
