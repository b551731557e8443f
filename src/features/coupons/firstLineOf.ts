import { readServerError } from "@/api/serverError";

/** A toast, and the line below a field, have room for the first line of what the server said. */
export function firstLineOf(error: unknown) {
  return readServerError(error).message.split("\n")[0];
}
