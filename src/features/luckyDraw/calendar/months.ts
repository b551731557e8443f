import { convertNumberToMonthText, getDateParts } from "@/ui/format/time";

export interface CalendarMonthSection<Draw> {
  /** From 1 to 12. */
  month: number;
  title: string;
  /** The last draw is the month's first round. */
  data: Draw[];
}

/** Keeps the server's order, so a month gets a second group if another month is between its draws. */
export function groupByMonth<Draw extends { endAt: number }>(draws: readonly Draw[]) {
  const sections: CalendarMonthSection<Draw>[] = [];
  for (const draw of draws) {
    const parts = getDateParts(draw.endAt);
    const month = Number(parts.month);
    const title = `${convertNumberToMonthText(month)}, ${parts.year}`;
    const last = sections.at(-1);
    if (last?.title === title) last.data.push(draw);
    else sections.push({ month, title, data: [draw] });
  }
  return sections;
}
