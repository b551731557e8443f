import { useSetAtom } from "jotai";
import { useCallback } from "react";
import { ALL_DONE, getFirstMissingStep, reportCertificationStep } from "@/features/session/certificationStep";
import { getUserErrorCallback, type UserReply } from "@/features/session/userFetch";
import { useUserQuery } from "@/features/session/useUserQuery";
import { CertificationAtom } from "@/state/user/certification";

/** Returns a function that sets the certification step from the server's record. */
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

/** Returns a function that fetches the next certification step. 5 means that all steps are done. */
export function useGetUserSellerCertification() {
  const { queryUser } = useUserQuery();
  const setCertificationStep = useSetCertificationStep();

  return useCallback(async () => {
    const { data, error } = await queryUser();
    if (error) getUserErrorCallback(error);
    const step = await setCertificationStep(data?.userGetSellerCertification);
    return step && Math.min(step, ALL_DONE);
  }, [queryUser, setCertificationStep]);
}
