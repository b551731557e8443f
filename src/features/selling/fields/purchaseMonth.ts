import type { Draft } from "@/state/selling/draft";
import { getNowTimeFormatAtByMonth } from "@/ui/format/dateTexts";

/** Returns "2019.03", or an empty string if no month is set. */
export function convertDateToYearMonthString(whenToGetIt: Draft["whenToGetIt"]): string {
  return getNowTimeFormatAtByMonth(Number(whenToGetIt ?? 0));
}
