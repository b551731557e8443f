import { isMessageForUser, readServerError } from "@/api/serverError";
import { needsSignIn } from "@/api/sessionRefusal";
import { hasSessionEndedVar } from "@/session/signOut";
import { openLoginSheet } from "@/ui/overlay/modalStack/modalStack";
import { CHECK_NETWORK, showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";
import { handleOpenToastMessage, REQUEST_FAILED } from "@/ui/overlay/toast/toast";

/** The title for a change that may have taken effect, although its response was lost. */
export const OUTCOME_UNKNOWN = "처리 결과를 아직 알 수 없습니다.";

const TRY_LATER = "잠시 후 다시 시도해 주세요.";

/**
 * Returns the text for a failed request: the server's text if it is meant for users, otherwise `fallbackText`. If there
 * was no answer, it asks the user to check the network.
 */
export function describeFailure(error: unknown, fallbackText = TRY_LATER) {
  const { title, message } = readServerError(error);
  if (needsSignIn(error)) return { title: "", message: "로그인한 뒤 다시 시도해 주세요." };
  if (isMessageForUser(error)) return { title, message };
  return { title: "", message: title || message ? fallbackText : CHECK_NETWORK };
}

/** Opens the sign-in if the request failed because the user is not signed in. Returns whether it did. */
export function openSignInIfNeeded(error: unknown): boolean {
  const isOffered = hasSessionEndedVar() || needsSignIn(error);
  if (isOffered) openLoginSheet();
  return isOffered;
}

/** Shows a popup that explains a failed request. The server's title replaces `fallbackTitle`. */
export function showFailurePopup(error: unknown, fallbackTitle: string, fallbackText?: string) {
  if (openSignInIfNeeded(error)) return;
  const { title, message } = describeFailure(error, fallbackText);
  showMessagePopup(title || fallbackTitle, message);
}

/** Shows a toast that explains a failed request. */
export function showFailureToast(error: unknown, fallbackText = REQUEST_FAILED) {
  if (openSignInIfNeeded(error)) return;
  const { title, message } = describeFailure(error, fallbackText);
  handleOpenToastMessage(message || title);
}
