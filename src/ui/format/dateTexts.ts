import { convertTimestampToTimelineFormatSplitDot, type Moment, partsOf } from "@/ui/format/time";

/** "2024년 03월 05일 9시 5분 7초" */
export function convertTimestampToTimelineFormatYMDHMS(moment: Moment): string {
  const { year, month, day, hour, minute, second } = partsOf(moment);
  return `${year}년 ${month}월 ${day}일 ${hour}시 ${minute}분 ${second}초`;
}

/** The parts of a date one by one; `mm` is the month and `MM` the minute. */
export function convertTimestampToTimelineFormatYMDHMSEach(moment: Moment) {
  const { year, month, day, hour, minute, second } = partsOf(moment);
  return { yyyy: year, mm: month, dd: day, HH: hour, MM: minute, SS: second };
}

/** @notUsedYet */
export function getNowTime(): number {
  return Date.now();
}

/** "2024.03.05", or nothing when no moment is given. */
export function getNowTimeFormatAtMonth(moment?: Moment | null): string {
  return moment ? convertTimestampToTimelineFormatSplitDot(moment) : "";
}

/** "2024.03", or nothing when no moment is given. */
export function getNowTimeFormatAtByMonth(moment?: Moment | null): string {
  return getNowTimeFormatAtMonth(moment).slice(0, "2024.03".length);
}

/** "2024.3" */
export function getTranferDateFormat(moment: Moment): string {
  const { year, month } = partsOf(moment);
  return `${year}.${Number(month)}`;
}
