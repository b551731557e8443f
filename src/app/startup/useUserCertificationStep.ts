import { useSetAtom } from "jotai";
import { useEffect } from "react";
import {
  ALL_DONE,
  ALL_DONE_AND_WELCOMED,
  getStepAfterLastDone,
  reportCertificationStep,
} from "@/features/session/certificationStep";
import { useGetUser } from "@/features/session/useGetUser";
import { onSignOut } from "@/session/signOut";
import { CertificationAtom } from "@/state/user/certification";

/** Loads the user's step in the seller certification. Resets it to the first step at sign-out. */
export function useUserCertificationStep() {
  const { getUser } = useGetUser();
  const setStep = useSetAtom(CertificationAtom);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, when the app has started
  useEffect(() => {
    const update = async () => {
      const certification = (await getUser()).data?.userGetSellerCertification;
      if (!certification) return;
      const step = getStepAfterLastDone(certification);
      await reportCertificationStep(certification, step);
      setStep(step === ALL_DONE ? ALL_DONE_AND_WELCOMED : step);
    };
    update().catch(() => undefined);
    return onSignOut(() => setStep(1));
  }, []);
}
