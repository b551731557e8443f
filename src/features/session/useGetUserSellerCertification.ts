import { useSetAtom } from "jotai";
import { useCallback } from "react";
import { ALL_DONE, getFirstMissingStep, reportCertificationStep } from "@/features/session/certificationStep";
import { getUserErrorCallback, type UserReply } from "@/features/session/userFetch";
import { useUserQuery } from "@/features/session/useUserQuery";
import { CertificationAtom } from "@/state/person/certification";

/** Gives the function that sets the certification step by the server's record. */
export function useSetCertificationStep() {
  const setStep = useSetAtom(CertificationAtom);

  return useCallback(
    async (certification: UserReply["userGetSellerCertification"] | undefined) => {
      if (!certification) return undefined;
      const step = getFirstMissingStep(certification);
      setStep(step);
      await reportCertificationStep(certification, step);
      return step;
    },
    [setStep],
  );
}

/** Gives the function that learns from the server which step is next; with 5 there is none left. */
export function useGetUserSellerCertification() {
  const { askForUser } = useUserQuery();
  const setCertificationStep = useSetCertificationStep();

  return useCallback(async () => {
    const { data, error } = await askForUser();
    if (error) getUserErrorCallback(error);
    const step = await setCertificationStep(data?.userGetSellerCertification);
    return step && Math.min(step, ALL_DONE);
  }, [askForUser, setCertificationStep]);
}
