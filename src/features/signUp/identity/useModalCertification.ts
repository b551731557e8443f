import { useState } from "react";
import { EnumAppsflyerEvent } from "@/analytics/attributionEvents";
import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import graphqlClient from "@/api/graphql/client";
import { USER_GET_ACCESS_TOKEN_BY_ACCOUNT_WITH_IDENTITY_CERTIFICATION } from "@/api/graphql/documents/signIn";
import { sendError, trackErrorBase } from "@/api/graphql/errorReports";
import { isOutcomeUnknown } from "@/api/outcome";
import { deviceTracking } from "@/features/session/device/useDeviceTracking";
import { useGetUser } from "@/features/session/useGetUser";
import { useSetCertificationStep } from "@/features/session/useGetUserSellerCertification";
import { useCheckBrandFollowState } from "@/features/signUp/identity/useCheckBrandFollowState";
import type { SignUpStep } from "@/features/signUp/signUpData";
import { logAttributionEvent } from "@/platform/attribution";
import type { CertificationResult } from "@/platform/payment/types";
import type { LoginType } from "@/routes/screenParams";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { describeFailure, showFailurePopup } from "@/ui/overlay/popup/showFailure";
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

/** Resolves to the new member's token. */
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
  const mutation = USER_GET_ACCESS_TOKEN_BY_ACCOUNT_WITH_IDENTITY_CERTIFICATION;
  const { data } = await graphqlClient.mutate({ mutation, variables: { signUpInput }, fetchPolicy: "no-cache" });
  if (!data) throw new Error("The server did not return a token");
  return data.userGetAccessTokenByAccountWithIdentityCertification;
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

  /** Set after a sign-up whose outcome is unknown, so that it can be sent again with the same certification. */
  const [unsent, setUnsent] = useState<{ certificationId: string; reason: string }>();

  function returnToConsents() {
    setUnsent(undefined);
    setStep("agreement");
  }

  function handleFailure(error: unknown, certificationId: string) {
    sendError("userGetAccessTokenByAccountWithIdentityCertification", error);
    if (isOutcomeUnknown(error)) return setUnsent({ certificationId, reason: describeFailure(error).message });
    returnToConsents();
    showFailurePopup(error, "가입하지 못했습니다.");
  }

  const [createAccount, isCreatingAccount] = useSendOnce(async (certificationId: string) => {
    let accessToken: string;
    try {
      accessToken = await signUp(certificationId, props);
    } catch (error) {
      return handleFailure(error, certificationId);
    }
    setUnsent(undefined);
    await startMemberSession(accessToken).catch((error) => trackErrorBase({ error }));
  });

  /** Does nothing while the account is being created, because that cannot be cancelled. */
  function close() {
    if (isCreatingAccount) return;
    if (hasFetchFailed) setStep("infoSkipBrand");
    else returnToConsents();
  }

  function describeCurrentFailure() {
    if (hasFetchFailed)
      return { message: "가입이 완료되었습니다.\n회원 정보를 불러오지 못했습니다.", onRetry: fetchMember };
    if (!unsent) return undefined;
    const { certificationId, reason } = unsent;
    return { message: `가입하지 못했습니다.\n${reason}`, onRetry: () => createAccount(certificationId) };
  }

  function onResult({ success, imp_uid = "", error_msg }: CertificationResult) {
    if (success) void createAccount(imp_uid);
    else if (error_msg === CANCELLED) close();
  }

  return { onResult, isCreatingAccount, failure: describeCurrentFailure(), close };
}
