import { useReactiveVar } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { useEffect, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { appConfig } from "@/config/appConfig";
import { readEnding } from "@/features/certification/brandPay/pageResult";
import { useSellerCertification } from "@/features/certification/useSellerCertification";
import { useConnection } from "@/platform/network";
import type { PageMessage } from "@/platform/webView/types";
import type { ScreenParams } from "@/routes/screenParams";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { CertificationAtom, sellerCertificationVar, setCheck } from "@/state/user/certification";
import { userVar } from "@/state/user/session";

const account = { key: "isBrandPayBankRegistered", step: 2, event: EnumBrazeEventIds.AuthenticationComplete3 } as const;
const card = { key: "isBrandPayCardRegistered", step: 3, event: EnumBrazeEventIds.AuthenticationComplete4 } as const;

/** Marks the first unfinished step as started. Returns false if both steps are done. */
function markStepStarted({ toolTipShown }: { toolTipShown: boolean }): boolean {
  const unfinished = [account, card].find(({ key }) => !sellerCertificationVar()[key].done);
  if (unfinished) setCheck(unfinished.key, { done: false, error: true, toolTipShown });
  return unfinished !== undefined;
}

function usePageAddress(isChoosing: boolean): string {
  const customerKey = useReactiveVar(userVar)?.brandPayCustomerKey;
  const hasAccount = useReactiveVar(sellerCertificationVar)[account.key].done;
  if (!customerKey) return "";
  if (isChoosing) return appConfig.brandPayAccountOrCard + customerKey;
  return (hasAccount ? appConfig.brandPayCard : appConfig.brandPayAccount) + customerKey;
}

export function useSellTossPage(params: ScreenParams["ScreenSellTossPage"]) {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const currentStep = useAtomValue(CertificationAtom);
  const { onUserGetSellerCertification } = useSellerCertification();
  const tossPageUrl = usePageAddress(params?.choosingMethods ?? false);

  const hasPageEnded = useRef(false);

  const closeScreen = () => (navigation.canGoBack() ? navigation.goBack() : navigate("ScreenCertification"));

  function markDone({ key, step, event }: typeof account | typeof card) {
    logEvent({ event_id: event, authentication_complete_date: new Date() });
    setCheck(key, { done: true, error: false, toolTipShown: false });
    if (currentStep === step) void onUserGetSellerCertification();
  }

  function tossPageWebViewEvent(message: PageMessage) {
    const ending = readEnding(message, tossPageUrl);
    // Ignores a second ending, because it would close the screen below.
    if (!ending || !navigation.isFocused()) return;
    hasPageEnded.current = true;
    if (ending.kind === "registered") {
      if (ending.hasAccount) markDone(account);
      if (ending.hasCard) markDone(card);
      return closeScreen();
    }
    const wasUnfinished = markStepStarted({ toolTipShown: ending.kind === "failed" });
    if (wasUnfinished || ending.kind === "cancelled") closeScreen();
  }

  // Also for the back key and the back swipe.
  useEffect(
    () =>
      navigation.addListener("beforeRemove", ({ data: { action } }) => {
        const isGoingBack = action.type === "GO_BACK" || action.type === "POP";
        if (isGoingBack && !hasPageEnded.current) markStepStarted({ toolTipShown: false });
      }),
    [navigation],
  );

  return { netInfo: useConnection(), tossPageWebViewEvent, tossPageUrl, closeScreen };
}
