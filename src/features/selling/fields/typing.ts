import { getNumericString } from "@/ui/format/text";

export const PRICE_DIGITS = 12;

/** Returns the amount in a typed text. Undefined if it has too many digits, which is possible only by pasting. */
export function toAmount(text: string): number | undefined {
  const amount = Number(getNumericString(text));
  return amount < 10 ** PRICE_DIGITS ? amount : undefined;
}

export const emptyIfBlank = (text: string) => (text.trim() ? text : "");

export const DESCRIPTION_TEMPLATE = "- 사용감 안내 : \n- 부속품 여부 : \n- 그 외 상품 관련 설명 : ";

const removeSpaces = (text: string) => text.replace(/[\r\n ]/g, "");

/** Whether the text is the template with nothing added, ignoring spaces and line breaks. */
export const isUnchangedTemplate = (text: string) => removeSpaces(text) === removeSpaces(DESCRIPTION_TEMPLATE);
