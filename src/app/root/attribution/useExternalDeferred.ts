import { useCallback, useEffect } from "react";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { dropExpiredPromotion, registerVisitor } from "@/app/root/attribution/externalPromotion";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";

/** The promotions of partners: one that a visitor was brought by is kept until its time is over. */
export function useExternalDeferred() {
  const { routeDeepLink } = useDeepLinkHandle();

  const onRegisterVisitor = useCallback(
    (code: string) => registerVisitor(code, routeDeepLink).catch(sendErrorExceptApollo),
    [routeDeepLink],
  );
  const onCheckExternalData = useCallback(async () => dropExpiredPromotion(), []);

  useEffect(() => {
    void onCheckExternalData();
  }, [onCheckExternalData]);

  return { onRegisterVisitor, onCheckExternalData };
}
