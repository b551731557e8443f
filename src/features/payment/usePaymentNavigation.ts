import { useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import { EnumScreenNames } from "@/config/screenNames";
import { goToHome } from "@/routes/linkNavigator";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import type { Purchase } from "@/state/buying/checkout";

/** The two ends of every way to pay. */
export function usePaymentNavigation() {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();

  return useMemo(() => {
    function complete({ id, item, payAmount }: Pick<Purchase, "id" | "item" | "payAmount">) {
      navigate(EnumScreenNames.ScreenPurchaseComplete, { product: item, payAmount, purchaseId: id, buyNow: true });
    }

    function goBack() {
      if (navigation.canGoBack()) navigation.goBack();
      else goToHome({ navigate });
    }

    /** The buyer may have swiped back meanwhile, or followed a push: it is never another screen that goes. */
    function leave() {
      if (navigation.isFocused()) return goBack();
      const stopWaiting = navigation.addListener("focus", () => {
        stopWaiting();
        goBack();
      });
    }

    return { complete, leave };
  }, [navigation, navigate]);
}
