import type { Draft } from "@/state/selling/draft";
import { getNowTimeFormatAtByMonth } from "@/ui/format/dateTexts";

/** "2019.03", or nothing while no month is set. */
export function convertDateToYearMonthString(whenToGetIt: Draft["whenToGetIt"]): string {
  return getNowTimeFormatAtByMonth(Number(whenToGetIt ?? 0));
}
