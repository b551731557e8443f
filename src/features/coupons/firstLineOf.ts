import { isMessageForUser, readServerError } from "@/api/serverError";

/** Returns the first line of the server's message for the user. Toasts and field errors have room for one line. */
export function firstLineOf(error: unknown) {
  return isMessageForUser(error) ? readServerError(error).message.split("\n")[0] : undefined;
}
