import { setUsetProperties } from "@/analytics/userProperties";
import type { UserReply } from "@/features/session/userFetch";
import type { CheckKey } from "@/state/person/certification";

type Certification = NonNullable<UserReply["userGetSellerCertification"]>;
type Progress = Record<CheckKey, boolean>;

export const ALL_DONE = 5;
export const ALL_DONE_AND_CELEBRATED = 6;

/** The earliest step that is missing, whatever was done after it. */
export function getFirstMissingStep(certification: Progress): number {
  if (!certification.isCheaterChecked) return 1;
  if (!certification.isBrandPayBankRegistered) return 2;
  if (!certification.isBrandPayCardRegistered) return 3;
  return certification.isAddressRegistered ? ALL_DONE_AND_CELEBRATED : 4;
}

/** As the certification screens count: whoever finishes there is still to be celebrated. */
export function getStepWhileCertifying(certification: Progress): number {
  return Math.min(getFirstMissingStep(certification), ALL_DONE);
}

/** The step after the furthest that is done, whatever was left out before it. */
export function getStepAfterFurthest(certification: Progress): number {
  if (certification.isAddressRegistered) return ALL_DONE;
  if (certification.isBrandPayCardRegistered) return 4;
  if (certification.isBrandPayBankRegistered) return 3;
  return certification.isCheaterChecked ? 2 : 1;
}

/** Tells the analytics services how far the person has come in becoming a seller. */
export function reportCertificationStep(certification: Certification, currentCertificationStep: number) {
  return setUsetProperties({ certificationData: { ...certification, currentCertificationStep } });
}
