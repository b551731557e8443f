import { useNavigation } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import graphqlClient from "@/api/graphql/client";
import { USER_CHECK_AGREED_BRANDPAY_TERMS_AT } from "@/api/graphql/documents/brandPay";
import { requireNetwork } from "@/features/certification/offline";
import { markCheatCheckUnreached, useCheckCheat } from "@/features/certification/steps/useCheckCheat";
import { useSellerCertification } from "@/features/certification/useSellerCertification";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { type CheckKey, RequiredTermsAgreementModalAtom } from "@/state/user/certification";
import { pause } from "@/ui/timing/pause";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Long enough for the user to see that a check is running. */
const MIN_CHECK_MS = 1500;

async function hasAgreedToTerms(): Promise<boolean> {
  const answer = await graphqlClient
    .query({ query: USER_CHECK_AGREED_BRANDPAY_TERMS_AT, fetchPolicy: "no-cache" })
    .catch(() => undefined);
  return Boolean(answer?.data?.userGetUser?.userAgreedBrandPayTermsAt);
}

/** Returns the action of a step's button, and whether it is running. */
export function useStartStep(key: CheckKey) {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  const termsSheet = useAtomValue(RequiredTermsAgreementModalAtom);
  const checkCheat = useCheckCheat(useSellerCertification().onUserGetSellerCertification);

  async function checkFraud() {
    if (!(await requireNetwork())) return markCheatCheckUnreached();
    void logEvent({ event_id: EnumBrazeEventIds.TapFraudCheck });
    await pause(MIN_CHECK_MS);
    await checkCheat();
  }

  async function registerAtBrandPay(event_id: EnumBrazeEventIds) {
    void logEvent({ event_id });
    const isAgreed = await hasAgreedToTerms();
    if (!navigation.isFocused()) return;
    if (isAgreed) navigate("ScreenSellTossPage");
    else termsSheet.current?.present();
  }

  async function registerAddress() {
    void logEvent({ event_id: EnumBrazeEventIds.TapAddressCheck });
    navigate("ScreenSellerCertifiedAddress");
  }

  const actions: Record<CheckKey, () => Promise<void>> = {
    isCheaterChecked: checkFraud,
    isBrandPayBankRegistered: () => registerAtBrandPay(EnumBrazeEventIds.TapAccountCheck),
    isBrandPayCardRegistered: () => registerAtBrandPay(EnumBrazeEventIds.TapCardCheck),
    isAddressRegistered: registerAddress,
  };
  return useSendOnce(actions[key]);
}
