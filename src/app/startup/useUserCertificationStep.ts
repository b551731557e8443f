import { useSetAtom } from "jotai";
import { useEffect } from "react";
import { setUsetProperties } from "@/analytics/userProperties";
import { useGetUser } from "@/features/session/useGetUser";
import type { UserReply } from "@/features/session/userFetch";
import { CertificationAtom } from "@/state/certification";

type Certification = NonNullable<UserReply["userGetSellerCertification"]>;

const ALL_DONE = 5;
const ALL_DONE_AND_CELEBRATED = 6;

/** The step after the furthest that is done, whatever was left out before it. */
export function getStepAfterFurthest(certification: Certification): number {
  if (certification.isAddressRegistered) return ALL_DONE;
  if (certification.isBrandPayCardRegistered) return 4;
  if (certification.isBrandPayBankRegistered) return 3;
  return certification.isCheaterChecked ? 2 : 1;
}

/** Learns from the server how far the person has come in becoming a seller. */
export function useUserCertificationStep() {
  const { getUser } = useGetUser();
  const setStep = useSetAtom(CertificationAtom);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the app has started
  useEffect(() => {
    const update = async () => {
      const certification = (await getUser()).data?.userGetSellerCertification;
      if (!certification) return;
      const step = getStepAfterFurthest(certification);
      await setUsetProperties({ certificationData: { ...certification, currentCertificationStep: step } });
      setStep(step === ALL_DONE ? ALL_DONE_AND_CELEBRATED : step);
    };
    update().catch(() => undefined);
  }, []);
}
