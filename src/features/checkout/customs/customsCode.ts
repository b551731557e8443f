import type { Checkout } from "@/state/buying/checkout";

const CODE_LENGTH = 13;

/** What the field holds after a change. The number pad has no letter, so the leading "P" is typed for the buyer. */
export function typedCode(text: string, former: string): string {
  const cleaned = text.replace(/[^0-9P]/g, "");
  const code = former === "" && !cleaned.includes("P") ? `P${cleaned}` : cleaned;
  return code.length <= CODE_LENGTH ? code : former;
}

/** Goods from abroad need the recipient's code, and consent to its use. */
export function isCustomsSettled({ purchase, personalCode }: Pick<Checkout, "purchase" | "personalCode">): boolean {
  return !purchase.item?.isOnlyInspection || (personalCode?.code.length === CODE_LENGTH && personalCode.isAgreed);
}
