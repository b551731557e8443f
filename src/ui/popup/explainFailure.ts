import { isWordedForUser, readServerError } from "@/api/serverError";
import { needsSignIn } from "@/api/sessionRefusal";
import { hasSessionEndedVar } from "@/session/signOut";
import { explainRefusal, NOT_REACHED } from "@/ui/popup/explainRefusal";
import { openLoginSheet } from "@/ui/popup/modalStack";
import { handleOpenToastMessage, NOT_DONE } from "@/ui/popup/toast";

const TRY_LATER = "잠시 후 다시 시도해 주세요.";

/**
 * Words a failed request for the user: the server's own text where it is meant for users, and `ownText` where the server
 * has said something else.
 */
export function describeFailure(error: unknown, ownText = TRY_LATER) {
  const { title, message } = readServerError(error);
  if (needsSignIn(error)) return { title: "", message: "로그인한 뒤 다시 시도해 주세요." };
  if (isWordedForUser(error)) return { title, message };
  return { title: "", message: title || message ? ownText : NOT_REACHED };
}

/** Opens the sign-in where it is all that the request lacked, and tells whether it has. */
export function offerSignInFor(error: unknown): boolean {
  const isOffered = hasSessionEndedVar() || needsSignIn(error);
  if (isOffered) openLoginSheet();
  return isOffered;
}

/** Tells in a popup why the user's request failed. The server may bring a title of its own. */
export function explainFailure(error: unknown, ownTitle: string, ownText?: string) {
  if (offerSignInFor(error)) return;
  const { title, message } = describeFailure(error, ownText);
  explainRefusal(title || ownTitle, message);
}

/** The same in a toast. */
export function toastFailure(error: unknown, ownText = NOT_DONE) {
  if (offerSignInFor(error)) return;
  const { title, message } = describeFailure(error, ownText);
  handleOpenToastMessage(message || title);
}
