import { StackActions, useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import { EnumScreenNames } from "@/config/screenNames";
import { goBackOrHome } from "@/routes/linkNavigator";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import type { Purchase } from "@/state/buying/checkout";

export type Complete = ReturnType<typeof usePaymentNavigation>["complete"];

/** Where every way to pay leads to in the end. */
export function usePaymentNavigation() {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();

  return useMemo(() => {
    function complete({ id, item, payAmount }: Pick<Purchase, "id" | "item" | "payAmount">) {
      navigate(EnumScreenNames.ScreenPurchaseComplete, { product: item, payAmount, purchaseId: id, buyNow: true });
    }

    /** The buyer may have swiped back meanwhile, or followed a push: it is never another screen that goes. */
    function leave() {
      if (navigation.isFocused()) return goBackOrHome(navigation);
      const stopWaiting = navigation.addListener("focus", () => {
        stopWaiting();
        goBackOrHome(navigation);
      });
    }

    /** Also closes a provider's page in between. */
    function returnToCheckout() {
      navigation.dispatch(({ routes, index }) => {
        const checkout = routes.findLastIndex(({ name }) => name === EnumScreenNames.ScreenPurchase);
        return checkout < 0 ? StackActions.pop() : StackActions.pop(index - checkout);
      });
    }

    return { complete, leave, returnToCheckout };
  }, [navigation, navigate]);
}
