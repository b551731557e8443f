import { convertTimestampToTimelineFormatSplitDot, getDateParts, type Moment } from "@/ui/format/time";

/** "2024년 03월 05일 9시 5분 7초" */
export function convertTimestampToTimelineFormatYMDHMS(moment: Moment): string {
  const { year, month, day, hour, minute, second } = getDateParts(moment);
  return `${year}년 ${month}월 ${day}일 ${hour}시 ${minute}분 ${second}초`;
}

/** The parts of a date. `mm` is the month, `MM` is the minute. */
export function convertTimestampToTimelineFormatYMDHMSEach(moment: Moment) {
  const { year, month, day, hour, minute, second } = getDateParts(moment);
  return { yyyy: year, mm: month, dd: day, HH: hour, MM: minute, SS: second };
}

/** @notUsedYet */
export function getNowTime(): number {
  return Date.now();
}

/** "2024.03.05", or "" without a moment. */
export function getNowTimeFormatAtMonth(moment?: Moment | null): string {
  return moment ? convertTimestampToTimelineFormatSplitDot(moment) : "";
}

/** "2024.03", or "" without a moment. */
export function getNowTimeFormatAtByMonth(moment?: Moment | null): string {
  return getNowTimeFormatAtMonth(moment).slice(0, "2024.03".length);
}

/** "2024.3" */
export function getTranferDateFormat(moment: Moment): string {
  const { year, month } = getDateParts(moment);
  return `${year}.${Number(month)}`;
}
