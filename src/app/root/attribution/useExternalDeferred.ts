import { useCallback, useEffect } from "react";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { applyPromotion, removeExpiredPromotion } from "@/app/root/attribution/externalPromotion";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";

/** Applies the promotions of partners, and removes the stored one if it has expired. */
export function useExternalDeferred() {
  const { routeDeepLink } = useDeepLinkHandle();
  const watchScreen = useWatchScreen();

  const onRegisterVisitor = useCallback(
    (code: string) => applyPromotion(code, routeDeepLink, watchScreen()).catch(sendErrorExceptApollo),
    [routeDeepLink, watchScreen],
  );
  const onCheckExternalData = useCallback(async () => removeExpiredPromotion(), []);

  useEffect(() => {
    void onCheckExternalData();
  }, [onCheckExternalData]);

  return { onRegisterVisitor, onCheckExternalData };
}
