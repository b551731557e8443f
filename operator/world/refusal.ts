type RefusalCode = "AUTHORIZATION_REQUIRED" | "INVALID_ACCESS_TOKEN" | "BAD_REQUEST";

/** A rule of the shop says no: thrown anywhere over the world, turned into each service's own kind of error. */
export class Refusal extends Error {
  constructor(
    readonly code: RefusalCode,
    message: string,
    /** A dialog's heading, and a word by which the phone tells this refusal from others. */
    readonly details: { title?: string; reason?: string } = {},
  ) {
    super(message);
  }
}

/**
 * The usual one: what was asked cannot be done. Where the app should have known, the text is in English, for its
 * developers; else it is in Korean, for the person. Real servers do the same.
 */
export function refusal(message: string): Refusal {
  return new Refusal("BAD_REQUEST", message);
}

/** One that the phone shows as a dialog. */
export function titledRefusal(title: string, message: string, reason?: string): Refusal {
  return new Refusal("BAD_REQUEST", message, { title, reason });
}
