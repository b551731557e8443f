import { CombinedGraphQLErrors } from "@apollo/client";
import { readServerError } from "@/api/serverError";
import { needsSignIn } from "@/api/sessionRefusal";

const SERVER_FAILED = /^(internal server error|cannot read propert)/i;

/**
 * True when nobody can say whether a request has taken effect: the connection was lost, the time was over, or the
 * server itself has failed. Read the state again.
 */
export function isOutcomeUnknown(error: unknown): boolean {
  return !CombinedGraphQLErrors.is(error) || SERVER_FAILED.test(readServerError(error).message);
}

/** True when the server has decided against a request, and not only against an ended session. */
export function isRefusal(error: unknown): boolean {
  return !isOutcomeUnknown(error) && !needsSignIn(error);
}

/**
 * Sends a change that the server makes once and refuses the second time. The answer may be lost and the request repeated:
 * after a failure, `find` looks for what the change leaves behind, and gives it as the answer.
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

/** Changes whose outcome is unknown, by their keys. */
const unanswered = new Set<string>();

/**
 * `sendOrFind` for what the server would create a second time: when the outcome of an earlier try with the same key is
 * unknown, looks for what that has created before it sends again.
 */
export async function createOnce<Answer>(
  key: string,
  send: () => Promise<Answer>,
  find: () => Promise<Answer | undefined>,
): Promise<Answer> {
  const found = unanswered.has(key) ? await find() : undefined;
  try {
    const answer = found ?? (await sendOrFind(send, find));
    unanswered.delete(key);
    return answer;
  } catch (error) {
    if (isOutcomeUnknown(error)) unanswered.add(key);
    throw error;
  }
}
