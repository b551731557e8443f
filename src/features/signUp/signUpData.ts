import type { Dispatch, SetStateAction } from "react";

/** The step "certification" creates the account. The steps after it are optional. */
export type SignUpStep = "agreement" | "certification" | "brand" | "info" | "infoSkipBrand";

export interface SignUpData {
  agreement: { age: boolean; service: boolean; personal: boolean; marketingData: boolean; marketing: boolean };
  /** The ids of the chosen brands. */
  designerList: string[];
  additionalInfo: { veskId: string; friendCode: string };
}

export const allConsents = (isGiven: boolean): SignUpData["agreement"] => ({
  age: isGiven,
  service: isGiven,
  personal: isGiven,
  marketingData: isGiven,
  marketing: isGiven,
});

export const emptySignUpData: SignUpData = {
  agreement: allConsents(false),
  designerList: [],
  additionalInfo: { veskId: "", friendCode: "" },
};

export interface SignUpDataProps {
  signUpData: SignUpData;
  setSignUpData: Dispatch<SetStateAction<SignUpData>>;
}

export interface SignUpStepProps extends SignUpDataProps {
  setStep: (step: SignUpStep) => void;
}
