type RefusalCode = "AUTHORIZATION_REQUIRED" | "INVALID_ACCESS_TOKEN" | "BAD_REQUEST";

/** Thrown when a rule of the shop forbids something. Each service converts it into its own error format. */
export class Refusal extends Error {
  constructor(
    readonly code: RefusalCode,
    message: string,
    /** The title of the app's dialog, and a code by which the app recognizes this refusal. */
    readonly details: { title?: string; reason?: string } = {},
  ) {
    super(message);
  }
}

/**
 * Creates the usual refusal. As on the real servers, the text is Korean if it is for the user, and English if only a
 * mistake in the app can cause it.
 */
export function refusal(message: string): Refusal {
  return new Refusal("BAD_REQUEST", message);
}

/** Creates a refusal that the app shows as a dialog. */
export function titledRefusal(title: string, message: string, reason?: string): Refusal {
  return new Refusal("BAD_REQUEST", message, { title, reason });
}
