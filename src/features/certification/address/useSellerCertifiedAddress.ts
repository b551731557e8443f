import { useSetAtom } from "jotai";
import { useEffect } from "react";
import { EnumAppsFlyerEventIds } from "@/analytics/attributionEvents";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useAppsFlyerLogEvent } from "@/analytics/useAppsFlyerLogEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import { USER_CHECK_ADDRESS_REGISTRATION } from "@/api/graphql/documents/certification";
import { sendError } from "@/api/graphql/errorReports";
import { createOnce, isOutcomeUnknown } from "@/api/outcome";
import type { AddressValues } from "@/features/addresses/form/addressValues";
import { type SelectionRules, useAddressForm } from "@/features/addresses/form/useAddressForm";
import { requireNetwork } from "@/features/certification/offline";
import { fetchStatus } from "@/features/certification/useSellerCertification";
import { ALL_DONE } from "@/features/session/certificationStep";
import { useGetUser } from "@/features/session/useGetUser";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { sellMainTabAtom } from "@/state/shell/sellTab";
import {
  CertificationAtom,
  EnumSellerCertificationStep,
  sellerCertificationVar,
  setCheck,
} from "@/state/user/certification";
import { loadingOff, loadingOn, userVar } from "@/state/user/session";
import { discardQuestion } from "@/ui/overlay/layer/unsentText";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { ask } from "@/ui/overlay/popup/ask";
import { OUTCOME_UNKNOWN, showFailurePopup } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

const ADDRESS_STEP = 4;
const FAILED = "주소를 인증하지 못했습니다.";

const homeRules: SelectionRules = {
  searchText: ({ userSelectedType, roadAddress, jibunAddress }) =>
    (userSelectedType === "J" ? jibunAddress : roadAddress) || "",
  beforeSearch: ({ zonecode, roadAddress, jibunAddress, addressEnglish }) => ({
    postalCode: String(zonecode || ""),
    roadAddress: roadAddress || "",
    jibunAddress: jibunAddress || "",
    englishAddress: addressEnglish || "",
    lat: 0,
    lng: 0,
  }),
  afterSearch: ({ coordinate }) => ({ lat: coordinate?.lat ?? 0, lng: coordinate?.lng ?? 0 }),
};

async function findRegistration() {
  const status = await fetchStatus(userVar()?.id);
  return status?.isAddressRegistered ? status : undefined;
}

async function registerAddress(values: AddressValues, isStillInFront: () => boolean): Promise<boolean> {
  const { name, phoneNumber, ...place } = values;
  try {
    await createOnce<object>(
      JSON.stringify(["seller's address", userVar()?.id]),
      () =>
        graphqlClient.mutate({
          mutation: USER_CHECK_ADDRESS_REGISTRATION,
          variables: { setSellerCertificationAddressInput: place },
        }),
      findRegistration,
    );
    return true;
  } catch (error) {
    setCheck("isAddressRegistered", { done: false, error: true, toolTipShown: true });
    const title = isOutcomeUnknown(error) ? OUTCOME_UNKNOWN : FAILED;
    if (isStillInFront()) showFailurePopup(error, title);
    else handleOpenToastMessage(title);
    sendError("userCheckAddressRegistration", error);
    return false;
  }
}

async function askToLeave(leave: () => void) {
  if (await ask(discardQuestion)) leave();
}

function markIfUnfinished() {
  const { done, toolTipShown } = sellerCertificationVar().isAddressRegistered;
  if (!done) setCheck("isAddressRegistered", { done, error: true, toolTipShown });
}

export function useSellerCertifiedAddress() {
  const form = useAddressForm(undefined, homeRules);
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const finishCertification = useFinishCertification();
  const watchScreen = useWatchScreen();
  useEffect(() => markIfUnfinished, []);
  const { detail, roadAddress, jibunAddress } = form.values;
  const hasAddress = roadAddress !== "" || jibunAddress !== "";
  const finish = useUnfinishedWork({ isOpen: hasAddress || detail !== "", askToLeave });

  const [onSave] = useSendOnce(async () => {
    if (!(await requireNetwork())) return;
    logEvent({ event_id: EnumBrazeEventIds.TapAddressCheckConfrim });
    const isStillInFront = watchScreen();
    loadingOn();
    if (!(await registerAddress(form.values, isStillInFront).finally(loadingOff))) return;
    finishCertification();
    finish();
    if (isStillInFront()) navigate("StackSell", { screen: "ScreenSellMain", pop: true });
  });

  return { form, ButtonProps: { btnName: "인증하기", disabled: !hasAddress || detail === "" }, onSave };
}

/** Sets the step to `ALL_DONE`, at which the sell tab welcomes the new seller. */
function useFinishCertification() {
  const logEvent = useLogEvent();
  const logAttribution = useAppsFlyerLogEvent();
  const setStep = useSetAtom(CertificationAtom);
  const setSellTab = useSetAtom(sellMainTabAtom);
  const { getUser } = useGetUser();

  return () => {
    VeskStorage.set(VeskStorageIds.SellerCertifiedDone, EnumSellerCertificationStep.FirstDoneCertificationProcess);
    void getUser();
    logEvent({ event_id: EnumBrazeEventIds.AuthenticationComplete5, authentication_complete_date: new Date() });
    logAttribution(EnumAppsFlyerEventIds.CompleteSellerRegistration, {});
    setCheck("isAddressRegistered", { done: true, error: false });
    setStep((step) => (step === ADDRESS_STEP ? ALL_DONE : step));
    setSellTab("sell");
  };
}
