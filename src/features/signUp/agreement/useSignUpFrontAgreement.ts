import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { confirmMarketingConsent, confirmMarketingRefusal } from "@/features/signUp/agreement/marketingPopups";
import { allConsents, type SignUpData, type SignUpStepProps } from "@/features/signUp/signUpData";
import { useViewEvent } from "@/features/signUp/useViewEvent";

type Agreement = SignUpData["agreement"];

export function useSignUpFrontAgreement({ signUpData: { agreement }, setSignUpData, setStep }: SignUpStepProps) {
  const logEvent = useLogEvent();
  useViewEvent(EnumBrazeEventIds.ViewAgreementPage);
  const isAllAgreed = Object.values(agreement).every(Boolean);

  function change(changed: Partial<Agreement>) {
    setSignUpData((data) => ({ ...data, agreement: { ...data.agreement, ...changed } }));
  }

  function startCertification() {
    setStep("certification");
    logEvent({ event_id: EnumBrazeEventIds.TapAgreementPage });
  }

  function agreeAndContinue() {
    change({ marketing: true, marketingData: true });
    startCertification();
  }

  return {
    isAllAgreed,
    canContinue: agreement.age && agreement.service && agreement.personal,
    changeAgreeState: (key: keyof Agreement) => change({ [key]: !agreement[key] }),
    changeAllAgreeState: () => change(allConsents(!isAllAgreed)),
    onPressSignupBtn() {
      if (agreement.marketing && agreement.marketingData) confirmMarketingConsent(startCertification);
      else confirmMarketingRefusal({ onLater: startCertification, onAgree: agreeAndContinue });
    },
  };
}
