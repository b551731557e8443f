import { useEffect } from "react";
import { useSetUserProperties } from "@/analytics/userProperties";
import { RootCommon } from "@/app/root/RootCommon";
import { useBrandPayAgreement } from "@/app/root/useBrandPayAgreement";
import { useFinalizePayments } from "@/app/root/useFinalizePayments";
import { useServerChecks } from "@/app/root/useServerChecks";
import { FCMCommon } from "@/features/notifications/FCMCommon";
import { useRegisterFCM } from "@/features/session/useRegisterFCM";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { provideLinkRouter } from "@/routes/linkRouter";
import { setSignInOpener } from "@/session/signInPrompt";
import { openLoginSheet } from "@/ui/overlay/modalStack/modalStack";

/** Services that run as long as the app does and render nothing. The effects here run after those of the children. */
export function RootServices() {
  const { routeDeepLink } = useDeepLinkHandle();
  useEffect(() => provideLinkRouter(routeDeepLink), [routeDeepLink]);
  useEffect(() => setSignInOpener(openLoginSheet), []);
  useSetUserProperties();
  useRegisterFCM();
  useBrandPayAgreement();
  useFinalizePayments();
  useServerChecks();

  return (
    <>
      <RootCommon />
      <FCMCommon />
    </>
  );
}
