import { useState } from "react";
import { EnumAppsflyerEvent } from "@/analytics/attributionEvents";
import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import graphqlClient from "@/api/graphql/client";
import { USER_GET_ACCESS_TOKEN_BY_ACCOUNT_WITH_IDENTITY_CERTIFICATION } from "@/api/graphql/documents/signIn";
import { sendError, trackErrorBase } from "@/api/graphql/errorReports";
import { deviceTracking } from "@/features/session/device/useDeviceTracking";
import { useGetUser } from "@/features/session/useGetUser";
import { useSetCertificationStep } from "@/features/session/useGetUserSellerCertification";
import { useCheckBrandFollowState } from "@/features/signUp/identity/useCheckBrandFollowState";
import type { SignUpStep } from "@/features/signUp/signUpData";
import { logAttributionEvent } from "@/platform/attribution";
import type { CertificationResult } from "@/platform/payment/types";
import type { LoginType } from "@/routes/screenParams";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { showFailurePopup } from "@/ui/overlay/popup/showFailure";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** The service's message after a cancellation. Nothing else distinguishes it from a failure. */
const CANCELLED = "사용자가 인증을 취소하였습니다.";

export interface CertificationStepProps {
  isVisible: boolean;
  setStep: (step: SignUpStep) => void;
  loginType: LoginType | "";
  isMarketingAgreed: boolean;
  isMarketingDataAgreed: boolean;
}

/** Resolves to the new member's token. After a failure, shows a popup and resolves to undefined. */
async function signUp(iamportCertificationToken: string, props: CertificationStepProps) {
  const { isMarketingAgreed: isAccepted, isMarketingDataAgreed } = props;
  const signUpInput = {
    iamportCertificationToken,
    userMarketingAcceptance: {
      isNotificationEnabled: isAccepted,
      isEmailEnabled: isAccepted,
      isSmsEnabled: isAccepted,
    },
    userMarketingConsentPersonalInfo: { isAgreement: isMarketingDataAgreed },
  };
  try {
    const mutation = USER_GET_ACCESS_TOKEN_BY_ACCOUNT_WITH_IDENTITY_CERTIFICATION;
    const { data } = await graphqlClient.mutate({ mutation, variables: { signUpInput }, fetchPolicy: "no-cache" });
    return data?.userGetAccessTokenByAccountWithIdentityCertification;
  } catch (error) {
    showFailurePopup(error, "가입하지 못했습니다.");
    sendError("userGetAccessTokenByAccountWithIdentityCertification", error);
    return undefined;
  }
}

export function useModalCertification(props: CertificationStepProps) {
  const { setStep, loginType } = props;
  const { onRefetchBrandFollowCampaignStatus } = useCheckBrandFollowState();
  const setCertificationStep = useSetCertificationStep();
  const { getUser } = useGetUser(async () => {
    setStep((await onRefetchBrandFollowCampaignStatus()) ? "brand" : "infoSkipBrand");
  }, true);

  // A retry repeats only this request, not the certification, because the account already exists.
  const [hasFetchFailed, setHasFetchFailed] = useState(false);
  const [fetchMember] = useSendOnce(async () => {
    setHasFetchFailed(false);
    const { data } = await getUser();
    // The phone may still hold the step of an earlier user.
    if (data?.userGetUser) await setCertificationStep(data.userGetSellerCertification);
    else setHasFetchFailed(true);
  });

  async function startMemberSession(accessToken: string) {
    void logEvent({ event_id: EnumBrazeEventIds.AuthenticationComplete });
    VeskStorage.set(VeskStorageIds.AccessToken, accessToken);
    await deviceTracking.onUserCreateDeviceWithSignUp();
    await fetchMember();
    await logAttributionEvent(EnumAppsflyerEvent.AF_COMPLETE_REGISTRATION, {
      af_registration_method: loginType,
      af_revenue: "1",
    });
  }

  const [createAccount, isCreatingAccount] = useSendOnce(async (certificationId: string) => {
    const accessToken = await signUp(certificationId, props);
    if (accessToken) await startMemberSession(accessToken).catch((error) => trackErrorBase({ error }));
  });

  /** Does nothing while the account is being created, because that cannot be cancelled. */
  function close() {
    if (!isCreatingAccount) setStep(hasFetchFailed ? "infoSkipBrand" : "agreement");
  }

  function onResult({ success, imp_uid = "", error_msg }: CertificationResult) {
    if (success) void createAccount(imp_uid);
    else if (error_msg === CANCELLED) close();
  }

  return { onResult, isCreatingAccount, hasFetchFailed, fetchMember, close };
}
