import { CombinedGraphQLErrors } from "@apollo/client";
import { readServerError } from "@/api/serverError";
import { needsSignIn } from "@/api/sessionRefusal";

const SERVER_FAILED = /^(internal server error|cannot read propert)/i;

/**
 * True when a failed request may have taken effect: the connection was lost, the request timed out, or the server had an
 * internal error. Fetch the state again to find out.
 */
export function isOutcomeUnknown(error: unknown): boolean {
  return !CombinedGraphQLErrors.is(error) || SERVER_FAILED.test(readServerError(error).message);
}

/** True when the server has refused the request itself, not only an expired session. */
export function isRefusal(error: unknown): boolean {
  return !isOutcomeUnknown(error) && !needsSignIn(error);
}

/**
 * Sends a change that the server refuses the second time. After a failure, `find` checks whether the change was made, and
 * its result is returned. This handles a lost response, after which a retry is refused.
 */
export async function sendOrFind<Answer>(
  send: () => Promise<Answer>,
  find: () => Promise<Answer | undefined>,
): Promise<Answer> {
  try {
    return await send();
  } catch (error) {
    const found = needsSignIn(error) ? undefined : await find().catch(() => undefined);
    if (found === undefined) throw error;
    return found;
  }
}

const keysWithUnknownOutcome = new Set<string>();

/**
 * Like `sendOrFind`, but for a request that would create a duplicate when it is sent twice. If the outcome of an earlier
 * attempt with the same key is unknown, it calls `find` before it sends again.
 */
export async function createOnce<Answer>(
  key: string,
  send: () => Promise<Answer>,
  find: () => Promise<Answer | undefined>,
): Promise<Answer> {
  const found = keysWithUnknownOutcome.has(key) ? await find() : undefined;
  try {
    const answer = found ?? (await sendOrFind(send, find));
    keysWithUnknownOutcome.delete(key);
    return answer;
  } catch (error) {
    if (isOutcomeUnknown(error)) keysWithUnknownOutcome.add(key);
    throw error;
  }
}
