import { atom } from "jotai/vanilla";
import { makePersonalVar } from "@/session/signOut";
import { VeskStorageIds } from "@/session/storage";
import { atomWithVeskStorage } from "@/state/atoms";

/** The next step of a seller's certification: 1 to 4; 5 when all is done and still to be celebrated, 6 after that. */
export const CertificationAtom = atomWithVeskStorage<number>(VeskStorageIds.CertifiactionStep, 1);

export const EnumSellerCertificationStep = {
  BeforeCertificaitonProcess: "BeforeCertificaitonProcess",
  FirstDoneCertificationProcess: "FirstDoneCertificationProcess",
  AfterCertificationProcess: "AfterCertificationProcess",
} as const;

interface Check {
  title: string;
  done: boolean;
  error: boolean;
}
type CheaterCheck = Check & { checking: boolean; cheaterUrl: string };
type HintedCheck = Check & { toolTipShown: boolean };

interface SellerCertification {
  isCheaterChecked: CheaterCheck;
  isBrandPayBankRegistered: HintedCheck;
  isBrandPayCardRegistered: HintedCheck;
  isAddressRegistered: HintedCheck;
}

const hinted = (title: string): HintedCheck => ({ done: false, title, error: false, toolTipShown: false });

/** The four checks as the certification screens show them. */
const noChecks: SellerCertification = {
  isCheaterChecked: { done: false, checking: false, title: "사기 이력 조회", error: false, cheaterUrl: "" },
  isBrandPayBankRegistered: hinted("계좌 인증"),
  isBrandPayCardRegistered: hinted("카드 인증"),
  isAddressRegistered: hinted("주소 인증"),
};

export const sellerCertificationVar = makePersonalVar<SellerCertification>(noChecks);

export function handleUpdateSellerCertification(checks: Partial<SellerCertification>) {
  sellerCertificationVar({ ...sellerCertificationVar(), ...checks });
}

export function handleClearSellerCertificaiton() {
  sellerCertificationVar(noChecks);
}

/** The sheet that asks for the terms of the payment service, as the screen that shows it hands it over. */
export const RequiredTermsAgreementModalAtom = atom<{ current: { present(): void } | null }>({ current: null });
