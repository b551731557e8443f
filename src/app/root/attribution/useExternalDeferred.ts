import { useCallback, useEffect } from "react";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { applyPromotion, removeExpiredPromotion } from "@/app/root/attribution/externalPromotion";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";

/** Applies the promotions of partners, and removes the stored one if it has expired. */
export function useExternalDeferred() {
  const { routeDeepLink } = useDeepLinkHandle();

  const onRegisterVisitor = useCallback(
    (code: string) => applyPromotion(code, routeDeepLink).catch(sendErrorExceptApollo),
    [routeDeepLink],
  );
  const onCheckExternalData = useCallback(async () => removeExpiredPromotion(), []);

  useEffect(() => {
    void onCheckExternalData();
  }, [onCheckExternalData]);

  return { onRegisterVisitor, onCheckExternalData };
}
