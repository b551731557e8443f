import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { applyPromotion, removeExpiredPromotion } from "@/app/root/attribution/externalPromotion";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { watchScreen } from "@/routes/watchScreen";

/** Applies the promotions of partners, and removes the stored one if it has expired. */
export function useExternalDeferred() {
  const { routeDeepLink } = useDeepLinkHandle();
  const navigation = useNavigation();

  const onRegisterVisitor = useCallback(
    // Ignores popups, because the offer of notifications opens in the meantime.
    (code: string) => applyPromotion(code, routeDeepLink, watchScreen(navigation)).catch(sendErrorExceptApollo),
    [routeDeepLink, navigation],
  );
  const onCheckExternalData = useCallback(async () => removeExpiredPromotion(), []);

  useEffect(() => {
    void onCheckExternalData();
  }, [onCheckExternalData]);

  return { onRegisterVisitor, onCheckExternalData };
}
