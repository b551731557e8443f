import type { ErrorLike } from "@apollo/client";
import type { ResultOf } from "gql.tada";
import type { USER_GET_USER } from "@/api/graphql/documents/user";
import { sendAccessTokenError } from "@/api/graphql/errorReports";
import { NOT_SIGNED_IN, readServerError } from "@/api/serverError";
import { setMarketingPushSubscription } from "@/platform/marketing";
import { handleUserVarSignOut, hasSessionEndedVar } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { isUserAgreedBrandPayTermsVar } from "@/state/buying/brandPay";
import { EnumSellerCertificationStep, handleClearSellerCertificaiton } from "@/state/user/certification";
import { handleUserVarSignIn } from "@/state/user/session";

export type UserReply = ResultOf<typeof USER_GET_USER>;

function getTestGroup(reply: UserReply, accessToken?: string) {
  if (!accessToken) return "none";
  return reply.userAbTest?.isSixTab ? "a" : "b";
}

/** Merges the server's user data into the stored record. */
export async function getUserCompleteCallback(reply?: UserReply) {
  if (!reply?.userGetUser) return;
  const accessToken = VeskStorage.getString(VeskStorageIds.AccessToken);
  await handleUserVarSignIn({
    ...reply.userGetUser,
    userIsCompanyMember: reply.userIsCompanyMember ?? false,
    accessToken,
    userAbTest: getTestGroup(reply, accessToken),
  });
  updateCertificationPhase(reply.userGetSellerCertification);
}

function updateCertificationPhase(certification: UserReply["userGetSellerCertification"]) {
  if (!certification) return;
  const { FirstDoneCertificationProcess, AfterCertificationProcess } = EnumSellerCertificationStep;
  const isConfirmed = certification.status === "CONFIRMED";
  const isComplete = Object.values(certification).every((value) => typeof value !== "boolean" || value);
  const isFirstDone = VeskStorage.getString(VeskStorageIds.SellerCertifiedDone) === FirstDoneCertificationProcess;
  if (isConfirmed ? !isFirstDone : isComplete) {
    VeskStorage.set(VeskStorageIds.SellerCertifiedDone, AfterCertificationProcess);
  }
}

/** The user has signed in, but has not finished signing up. */
const NOT_CERTIFIED = "IDENTITY_CERTIFICATION_REQUIRED";

export function getUserErrorCallback(error: ErrorLike) {
  if (VeskStorage.getString(VeskStorageIds.AccessToken)) sendAccessTokenError(error);
  if (readServerError(error).code === NOT_CERTIFIED) handleUserVarSignOut();
  isUserAgreedBrandPayTermsVar(false);
  // After the end of a session, this error is expected.
  if (error.message === NOT_SIGNED_IN && !hasSessionEndedVar()) {
    VeskStorage.delete(VeskStorageIds.SellerCertifiedDone);
    handleUserVarSignOut();
    handleClearSellerCertificaiton();
    setMarketingPushSubscription("unsubscribed");
  }
}
