import type { Check, CheckKey } from "@/state/user/certification";

export type StepStatus = "preAuth" | "authInProgress" | "authSuccess" | "authFailed";

export interface CertificationStep {
  /** Missing for the first step, which every user has completed at sign-up. */
  key?: CheckKey;
  title: string;
  description: string;
  failureText?: string;
}

/** A step's index is its number in `CertificationAtom`. */
export const certificationSteps: readonly CertificationStep[] = [
  { title: "1. 본인인증", description: "" },
  {
    key: "isCheaterChecked",
    title: "2. 사기인증",
    description: "금융 사기 방지 서비스 ‘더치트’에서\n사기 이력을 조회합니다.",
    failureText: "더치트 사기 이력이 발견 되었습니다.",
  },
  {
    key: "isBrandPayBankRegistered",
    title: "3. 계좌인증",
    description: "고객님 실명과 계좌에 등록된 이름이\n일치해야 인증이 가능합니다.",
  },
  {
    key: "isBrandPayCardRegistered",
    title: "4. 카드인증",
    description: "고객님 실명과 카드에 등록된 이름이\n일치해야 인증이 가능합니다.",
  },
  {
    key: "isAddressRegistered",
    title: "5. 주소인증",
    description: "안전한 판매를 위해 고객님의 거주지\n확인이 필요합니다. ",
  },
];

const afterFailedAttempt: Record<CheckKey, StepStatus> = {
  isCheaterChecked: "authFailed",
  isBrandPayBankRegistered: "authInProgress",
  isBrandPayCardRegistered: "authInProgress",
  isAddressRegistered: "preAuth",
};

export function getStepStatus(key: CheckKey | undefined, check?: Pick<Check, "done" | "error">): StepStatus {
  if (!key || (check?.done && !check.error)) return "authSuccess";
  return check?.error && !check.done ? afterFailedAttempt[key] : "preAuth";
}
