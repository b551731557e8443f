import { atom } from "jotai/vanilla";
import { makeUserScopedVar } from "@/session/signOut";
import { VeskStorageIds } from "@/session/storage";
import { atomWithVeskStorage } from "@/state/atoms";

/** The next step of the seller certification: 1 to 4, 5 when completed, and 6 after the user has seen the success message. */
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
  /** True after an attempt that failed or was not finished. */
  error: boolean;
  /** `checking`, `cheaterUrl` and `networkError` are only used by the fraud check. */
  checking?: boolean;
  cheaterUrl?: string;
  networkError?: boolean;
  /** Only used by the other three checks. */
  toolTipShown?: boolean;
}

export type SellerCertification = Record<CheckKey, Check>;

export const createCheck = (key: CheckKey, state: Omit<Check, "title">): Check => ({ title: titles[key], ...state });

const notStarted = { done: false, error: false };

const initialChecks: SellerCertification = {
  isCheaterChecked: createCheck("isCheaterChecked", { ...notStarted, checking: false, cheaterUrl: "" }),
  isBrandPayBankRegistered: createCheck("isBrandPayBankRegistered", { ...notStarted, toolTipShown: false }),
  isBrandPayCardRegistered: createCheck("isBrandPayCardRegistered", { ...notStarted, toolTipShown: false }),
  isAddressRegistered: createCheck("isAddressRegistered", { ...notStarted, toolTipShown: false }),
};

export const sellerCertificationVar = makeUserScopedVar<SellerCertification>(initialChecks);

export function handleUpdateSellerCertification(checks: Partial<SellerCertification>) {
  sellerCertificationVar({ ...sellerCertificationVar(), ...checks });
}

/** Replaces the whole check. */
export function setCheck(key: CheckKey, state: Omit<Check, "title">) {
  handleUpdateSellerCertification({ [key]: createCheck(key, state) });
}

export function handleClearSellerCertificaiton() {
  sellerCertificationVar(initialChecks);
}

/** A ref to the sheet with the terms of the payment service, set by the screen that contains the sheet. */
export const RequiredTermsAgreementModalAtom = atom<{ current: { present(): void } | null }>({ current: null });
