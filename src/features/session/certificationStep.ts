import { setUsetProperties } from "@/analytics/userProperties";
import type { UserReply } from "@/features/session/userFetch";
import type { CheckKey } from "@/state/user/certification";

type Certification = NonNullable<UserReply["userGetSellerCertification"]>;
type Progress = Record<CheckKey, boolean>;

export const ALL_DONE = 5;
export const ALL_DONE_AND_WELCOMED = 6;

/** Returns the first missing step, even if later steps are done. */
export function getFirstMissingStep(certification: Progress): number {
  if (!certification.isCheaterChecked) return 1;
  if (!certification.isBrandPayBankRegistered) return 2;
  if (!certification.isBrandPayCardRegistered) return 3;
  return certification.isAddressRegistered ? ALL_DONE_AND_WELCOMED : 4;
}

/** For the certification screens. Returns `ALL_DONE` after the last step, so that the sell tab shows its welcome sheet. */
export function getStepWhileCertifying(certification: Progress): number {
  return Math.min(getFirstMissingStep(certification), ALL_DONE);
}

/** Returns the step after the last completed one, even if earlier steps are missing. */
export function getStepAfterLastDone(certification: Progress): number {
  if (certification.isAddressRegistered) return ALL_DONE;
  if (certification.isBrandPayCardRegistered) return 4;
  if (certification.isBrandPayBankRegistered) return 3;
  return certification.isCheaterChecked ? 2 : 1;
}

/** Reports the user's progress in the seller certification to the analytics services. */
export function reportCertificationStep(certification: Certification, currentCertificationStep: number) {
  return setUsetProperties({ certificationData: { ...certification, currentCertificationStep } });
}
