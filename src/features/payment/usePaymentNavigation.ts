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

  return useMemo(
    () => ({
      complete({ id, item, payAmount }: Pick<Purchase, "id" | "item" | "payAmount">) {
        navigate(EnumScreenNames.ScreenPurchaseComplete, { product: item, payAmount, purchaseId: id, buyNow: true });
      },
      leave() {
        // Whoever has swiped back meanwhile would lose the checkout as well.
        if (!navigation.isFocused()) return;
        if (navigation.canGoBack()) navigation.goBack();
        else goToHome({ navigate });
      },
    }),
    [navigation, navigate],
  );
}
