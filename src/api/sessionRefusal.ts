import { ErrorMessage_ErrorCode } from "@/api/protocol/records/errorMessage";
import { readServerError } from "@/api/serverError";
import { allowSignInPrompt, promptSignInOnce } from "@/session/signInPrompt";
import { handleSessionEnd, hasSessionEndedVar } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

/** The servers' error messages and codes for an invalid token. The whole message must match. */
const refusedTokenErrors: readonly unknown[] = [
  "jwt expired",
  "invalid signature",
  "ACCESS_TOKEN_REVISION_UNMATCHED",
  ErrorMessage_ErrorCode.INVALID_ACCESS_TOKEN,
];

/** The servers' error messages and codes for a request without a token. */
const missingTokenErrors: readonly unknown[] = ["No auth token", ErrorMessage_ErrorCode.AUTHORIZATION_REQUIRED];

const matchesOneOf = (texts: readonly unknown[], refusal: unknown) => {
  const { message, code } = readServerError(refusal);
  return texts.includes(message) || texts.includes(code);
};

/** True when the request failed only because the user must sign in. It has changed nothing, and can be retried then. */
export const needsSignIn = (error: unknown) => matchesOneOf([...refusedTokenErrors, ...missingTokenErrors], error);

/** Handles the response of an upload, which reports an invalid token only by its status. */
export function handleUploadStatus(status: number, sentToken: string) {
  if (status === 401) handleSessionRefusal({ code: ErrorMessage_ErrorCode.INVALID_ACCESS_TOKEN }, sentToken);
}

/** Ends the user's session if a server has refused its token, and asks the user to sign in. */
export function handleSessionRefusal(refusal: unknown, sentToken = "") {
  // Ignores a late response to a request that was sent with an older token.
  if (sentToken.trim() !== (VeskStorage.getString(VeskStorageIds.AccessToken) ?? "").trim()) return;
  if (sentToken && matchesOneOf(refusedTokenErrors, refusal)) {
    handleSessionEnd();
    allowSignInPrompt();
  }
  if (hasSessionEndedVar() && needsSignIn(refusal)) promptSignInOnce();
}
