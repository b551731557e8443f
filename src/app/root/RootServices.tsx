import { useEffect } from "react";
import { useSetUserProperties } from "@/analytics/userProperties";
import { RootCommon } from "@/app/root/RootCommon";
import { useBrandPayAgreement } from "@/app/root/useBrandPayAgreement";
import { useSettlePayments } from "@/app/root/useSettlePayments";
import { FCMCommon } from "@/features/notifications/FCMCommon";
import { useRegisterFCM } from "@/features/session/useRegisterFCM";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { provideSignIn } from "@/session/signInOffer";
import { provideLinkRouter } from "@/ui/popup/linkRouter";
import { openLoginSheet } from "@/ui/popup/modalStack";

/** All that runs for the whole run and draws nothing. What follows the signed-in person begins after the rest. */
export function RootServices() {
  const { routeDeepLink } = useDeepLinkHandle();
  useEffect(() => provideLinkRouter(routeDeepLink), [routeDeepLink]);
  useEffect(() => provideSignIn(openLoginSheet), []);
  useSetUserProperties();
  useRegisterFCM();
  useBrandPayAgreement();
  useSettlePayments();

  return (
    <>
      <RootCommon />
      <FCMCommon />
    </>
  );
}
