import { EnumAmplitudeMissingValues } from "@/analytics/values";

export function getNumericString(text?: string | null): string {
  return text?.replace(/[^0-9]/g, "") ?? "";
}

/** A mobile number as the server keeps it, in groups of 3, 4 and 4. One already written in three groups stays. */
export function convertPhoneNumberToProperFormat(phoneNumber: string): string {
  if (phoneNumber.split("-").length === 3) return phoneNumber;
  const digits = getNumericString(phoneNumber);
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7, 11)].join("-");
}

/** Takes script tags out of a text that a seller wrote; what stood between them stays, as text. */
export function replaceXssScript(text: string): string {
  return text.replace(/<script[^>]*>|<\/script>/gi, "");
}

const UNFIT_FOR_NAMES = /[\n\u2011-\u27BF\uE000-\uF8FF\u{1F000}-\u{1F7FF}\u{1F910}-\u{1F9FF}]/gu;

/** A typed name without line breaks, symbols and emoji. White space alone is no name. */
export function toPlainName(text: string): string {
  const plain = text.replace(UNFIT_FOR_NAMES, "");
  return plain.trim() ? plain : "";
}

export function replaceSqlInjection(text: string): string {
  return text.replace(/[&<>"'`=/]/g, "");
}

/** The keyword that a notification's title carries in square brackets. */
export function extractProductName(title: string): string {
  const [, keyword] = (title.split("]")[0] ?? "").split("[");
  return keyword ?? EnumAmplitudeMissingValues.Keyword;
}
