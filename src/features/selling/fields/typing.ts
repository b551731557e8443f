import { getNumericString } from "@/ui/format/text";

export const PRICE_DIGITS = 12;

/** The amount in a typed text. Nothing for one with too many digits, which only pasting can bring about. */
export function toAmount(text: string): number | undefined {
  const amount = Number(getNumericString(text));
  return amount < 10 ** PRICE_DIGITS ? amount : undefined;
}

export const unlessBlank = (text: string) => (text.trim() ? text : "");

export const DESCRIPTION_TEMPLATE = "- 사용감 안내 : \n- 부속품 여부 : \n- 그 외 상품 관련 설명 : ";

const squeezed = (text: string) => text.replace(/[\r\n ]/g, "");

/** The template with nothing written into it, however it was spaced. */
export const isBareTemplate = (text: string) => squeezed(text) === squeezed(DESCRIPTION_TEMPLATE);
