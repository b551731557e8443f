import { ErrorMessage_ErrorCode } from "@/api/protocol/records/errorMessage";
import { readServerError } from "@/api/serverError";
import { allowSignInOffer, offerSignIn } from "@/session/signInOffer";
import { handleSessionEnd, hasSessionEndedVar } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

/** What the servers answer when they do not accept the token that was sent. Their texts are compared whole. */
const refusedToken: readonly unknown[] = [
  "jwt expired",
  "invalid signature",
  "ACCESS_TOKEN_REVISION_UNMATCHED",
  ErrorMessage_ErrorCode.INVALID_ACCESS_TOKEN,
];

/** What they answer when an operation needs a signed-in user and no token was sent. */
const missingToken: readonly unknown[] = ["No auth token", ErrorMessage_ErrorCode.AUTHORIZATION_REQUIRED];

const saysOneOf = (texts: readonly unknown[], refusal: unknown) => {
  const { message, code } = readServerError(refusal);
  return texts.includes(message) || texts.includes(code);
};

/** True when the request failed only because the user has to sign in. It has changed nothing, and works afterwards. */
export const needsSignIn = (error: unknown) => saysOneOf([...refusedToken, ...missingToken], error);

/** An upload says by its status alone that its token is not accepted. */
export function noticeUploadStatus(status: number, sentToken: string) {
  if (status === 401) noticeSessionRefusal({ code: ErrorMessage_ErrorCode.INVALID_ACCESS_TOKEN }, sentToken);
}

/** The one place that learns from a server's refusal, of either protocol, that the user's session has ended. */
export function noticeSessionRefusal(refusal: unknown, sentToken = "") {
  // A late refusal says nothing about a session that began, or was renewed, after its request.
  if (sentToken.trim() !== (VeskStorage.getString(VeskStorageIds.AccessToken) ?? "").trim()) return;
  if (sentToken && saysOneOf(refusedToken, refusal)) {
    handleSessionEnd();
    allowSignInOffer();
  }
  if (hasSessionEndedVar() && needsSignIn(refusal)) offerSignIn();
}
