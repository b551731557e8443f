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

const titles = {
  isCheaterChecked: "사기 이력 조회",
  isBrandPayBankRegistered: "계좌 인증",
  isBrandPayCardRegistered: "카드 인증",
  isAddressRegistered: "주소 인증",
};

export type CheckKey = keyof typeof titles;
export type HintedCheckKey = Exclude<CheckKey, "isCheaterChecked">;

export interface Check {
  title: string;
  done: boolean;
  /** An attempt has failed, or was left half way. */
  error: boolean;
  /** Of the fraud check alone. */
  checking?: boolean;
  cheaterUrl?: string;
  networkError?: boolean;
  /** Of the three others. */
  toolTipShown?: boolean;
}

export type SellerCertification = Record<CheckKey, Check>;

export const checkOf = (key: CheckKey, state: Omit<Check, "title">): Check => ({ title: titles[key], ...state });

const notBegun = { done: false, error: false };

/** The four checks as the certification screens show them. */
const noChecks: SellerCertification = {
  isCheaterChecked: checkOf("isCheaterChecked", { ...notBegun, checking: false, cheaterUrl: "" }),
  isBrandPayBankRegistered: checkOf("isBrandPayBankRegistered", { ...notBegun, toolTipShown: false }),
  isBrandPayCardRegistered: checkOf("isBrandPayCardRegistered", { ...notBegun, toolTipShown: false }),
  isAddressRegistered: checkOf("isAddressRegistered", { ...notBegun, toolTipShown: false }),
};

export const sellerCertificationVar = makePersonalVar<SellerCertification>(noChecks);

export function handleUpdateSellerCertification(checks: Partial<SellerCertification>) {
  sellerCertificationVar({ ...sellerCertificationVar(), ...checks });
}

/** Replaces one check whole. */
export function setCheck(key: CheckKey, state: Omit<Check, "title">) {
  handleUpdateSellerCertification({ [key]: checkOf(key, state) });
}

export function handleClearSellerCertificaiton() {
  sellerCertificationVar(noChecks);
}

/** The sheet that asks for the terms of the payment service, as the screen that shows it hands it over. */
export const RequiredTermsAgreementModalAtom = atom<{ current: { present(): void } | null }>({ current: null });
