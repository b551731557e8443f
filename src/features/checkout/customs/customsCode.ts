import type { Checkout } from "@/state/buying/checkout";

const CODE_LENGTH = 13;

/** Returns the new value of the field. Adds the leading "P", because the number pad has no letters. */
export function typedCode(text: string, previousCode: string): string {
  const cleaned = text.replace(/[^0-9P]/g, "");
  const code = previousCode === "" && !cleaned.includes("P") ? `P${cleaned}` : cleaned;
  return code.length <= CODE_LENGTH ? code : previousCode;
}

/** Items from abroad need the recipient's customs code, and the consent to use it. */
export function isCustomsInfoComplete({
  purchase,
  personalCode,
}: Pick<Checkout, "purchase" | "personalCode">): boolean {
  return !purchase.item?.isOnlyInspection || (personalCode?.code.length === CODE_LENGTH && personalCode.isAgreed);
}
