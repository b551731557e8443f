import { SignUpFrontAgreement } from "@/features/signUp/agreement/SignUpFrontAgreement";
import { SignUpFrontFavoriteBrand } from "@/features/signUp/brands/SignUpFrontFavoriteBrand";
import { ModalCertification } from "@/features/signUp/identity/ModalCertification";
import { SignUpFrontAdditionalInfo } from "@/features/signUp/info/SignUpFrontAdditionalInfo";
import { PopupSignUpOut } from "@/features/signUp/PopupSignUpOut";
import { SignUpFrontProgressBar } from "@/features/signUp/SignUpFrontProgressBar";
import { useScreenSignUpFront } from "@/features/signUp/useScreenSignUpFront";
import { useRouteParam } from "@/routes/useRouteParam";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** The sign-up screen for users who have signed in for the first time. */
export function ScreenSignUpFront() {
  const loginType = useRouteParam("ScreenSignUpFront")?.loginType ?? "";
  const { step, setStep, data, brandLogoList, leavePopup, stepBack, complete } = useScreenSignUpFront();
  const { marketing, marketingData } = data.signUpData.agreement;

  return (
    <VeskRootView>
      <ModalCertification
        isVisible={step === "certification"}
        setStep={setStep}
        loginType={loginType}
        isMarketingAgreed={marketing}
        isMarketingDataAgreed={marketingData}
      />
      <PopupSignUpOut {...leavePopup} />
      <HeaderCommon borderNone leftAction={stepBack} />
      <SignUpFrontProgressBar step={step} />
      {(step === "agreement" || step === "certification") && <SignUpFrontAgreement {...data} setStep={setStep} />}
      {step === "brand" && <SignUpFrontFavoriteBrand {...data} setStep={setStep} brandLogoList={brandLogoList} />}
      {(step === "info" || step === "infoSkipBrand") && <SignUpFrontAdditionalInfo {...data} onComplete={complete} />}
    </VeskRootView>
  );
}
