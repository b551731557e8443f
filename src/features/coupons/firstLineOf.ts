import { isWordedForUser, readServerError } from "@/api/serverError";

/** A toast, and the line below a field, have room for the first line of what the server said to the user. */
export function firstLineOf(error: unknown) {
  return isWordedForUser(error) ? readServerError(error).message.split("\n")[0] : undefined;
}
