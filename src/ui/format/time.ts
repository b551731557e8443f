import { twoDigits } from "@/ui/format/number";

/** Milliseconds since 1970, as a number or a string. */
export type Moment = number | string;

/** The start time for the first page of a list that is paged by time. It is later than any entry. */
export const GLOBAL_FROM_AT = 6601142904000;

const weekdays = ["일", "월", "화", "수", "목", "금", "토"];

/** In seconds. The constants in `ui/timing/durations` are in milliseconds. */
const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const MONTH = 30 * DAY;
const YEAR = 360 * DAY;

/**
 * Korea's offset from UTC in milliseconds, without daylight saving time. The app always shows Korean time, because
 * buyer, seller and shop talk to each other about these times.
 */
export const KOREA_OFFSET = 9 * HOUR * 1000;

/** The parts of a date in Korean time. */
export function getDateParts(moment: Moment) {
  const date = new Date(Number(moment) + KOREA_OFFSET);
  return {
    year: date.getUTCFullYear(),
    month: twoDigits(date.getUTCMonth() + 1),
    day: twoDigits(date.getUTCDate()),
    weekday: weekdays[date.getUTCDay()],
    hour: date.getUTCHours(),
    minute: date.getUTCMinutes(),
    second: date.getUTCSeconds(),
  };
}

/** The start of the moment's day in Korean time. */
export function startOfDay(moment: number): number {
  const dayMs = DAY * 1000;
  return Math.floor((moment + KOREA_OFFSET) / dayMs) * dayMs - KOREA_OFFSET;
}

function secondsSince(moment: Moment): number {
  return Math.floor((Date.now() - Number(moment)) / 1000);
}

function ageWithinDay(seconds: number): string {
  if (seconds >= HOUR) return `${Math.floor(seconds / HOUR)}시간 전`;
  if (seconds >= MINUTE) return `${Math.floor(seconds / MINUTE)}분 전`;
  return "방금";
}

export function convertTimestampToTimeFormat(moment?: Moment | null): string {
  if (moment == null) return "---";
  const seconds = secondsSince(moment);
  if (seconds >= YEAR) return `${Math.floor(seconds / YEAR)}년 전`;
  if (seconds >= MONTH) return `${Math.floor(seconds / MONTH)}달 전`;
  if (seconds >= 2 * DAY) return `${Math.floor(seconds / DAY)}일 전`;
  if (seconds >= DAY) return "어제";
  return ageWithinDay(seconds);
}

/** The age of a post or comment. After three days it is the date. */
export function convertTimestampToTimeFormatForMoment(moment?: Moment | null): string {
  if (moment == null) return "---";
  const seconds = secondsSince(moment);
  if (seconds >= 3 * DAY) {
    const { year, month, day } = getDateParts(moment);
    return `${year}년 ${month}월 ${day}일`;
  }
  if (seconds >= DAY) return `${Math.floor(seconds / DAY)}일 전`;
  return ageWithinDay(seconds);
}

/** "2024년 03월 05일 화요일" */
export function convertTimestampToTimelineFormat(moment: Moment): string {
  const { year, month, day, weekday } = getDateParts(moment);
  return `${year}년 ${month}월 ${day}일 ${weekday}요일`;
}

/** "2024.03.05" */
export function convertTimestampToTimelineFormatSplitDot(moment: Moment): string {
  const { year, month, day } = getDateParts(moment);
  return `${year}.${month}.${day}`;
}

/** "20240305" */
export function convertTimestampToTimelineFormatNoSplitDot(moment: Moment): string {
  const { year, month, day } = getDateParts(moment);
  return `${year}${month}${day}`;
}

/** "2024.03.05 09:05" */
export function convertTimestampToTimelineFormatSplitDotWithTime(moment: Moment): string {
  const { hour, minute } = getDateParts(moment);
  return `${convertTimestampToTimelineFormatSplitDot(moment)} ${twoDigits(hour)}:${twoDigits(minute)}`;
}

/** "24.03.05 09:05" */
export function convertTimestampToTimelineWithTimeFormatNoSplitDot(moment: Moment): string {
  return convertTimestampToTimelineFormatSplitDotWithTime(moment).slice(2);
}

/** "2024. 03. 05 9:00 기준" */
export function convertTimestampToTimelineFormatYMDHStandard(moment: Moment): string {
  const { year, month, day, hour } = getDateParts(moment);
  return `${year}. ${month}. ${day} ${hour}:00 기준`;
}

/** "오후 01:05". Midnight is "오전 00:00", noon is "오후 12:00". */
export function convertTimestampToChatTimeFormat(moment: Moment): string {
  const { hour, minute } = getDateParts(moment);
  const half = hour < 12 ? "오전" : "오후";
  return `${half} ${twoDigits(hour > 12 ? hour - 12 : hour)}:${twoDigits(minute)}`;
}

/** The start or end of a lucky draw: "03/05(화) 아침 9시". */
export function convertTimestampToTimeLineForLuckyDraw(moment: Moment, isPadded = true): string {
  const { month, day, weekday, hour, minute } = getDateParts(moment);
  const formatPart = (part: string) => (isPadded ? part : String(Number(part)));

  if (hour === 0) {
    // A draw that ends at midnight shows the previous day.
    const previousDay = getDateParts(Number(moment) - DAY * 1000);
    return `${formatPart(previousDay.month)}/${Number(previousDay.day)}(${previousDay.weekday}) `;
  }

  const date = `${formatPart(month)}/${formatPart(day)}(${weekday})`;
  if (hour === 23 && minute === 59) return `${date}까지`;
  if (hour >= 6 && hour < 12) return `${date} 아침 ${hour}시`;
  if (hour >= 12 && hour < 18) return `${date} 낮 ${hour === 12 ? 12 : hour - 12}시`;
  return `${date} 밤 ${hour % 12}시`;
}

const months = ["Jan", "Feb", "Mar", "Apr", "May", "June", "July", "Aug", "Sept", "Oct", "Nov", "Dec"];

export function convertNumberToMonthText(month: number): string {
  return months[month - 1] ?? "Dec";
}

enum EnumNowTimeFormat {
  YYYYMMDDHHMM = 0,
  YYYYMM = 1,
}

/** "2024.03.05 09:05" or "2024.03". The default is the current time. */
export function getNowTimeFormat(moment?: Moment | null, format = EnumNowTimeFormat.YYYYMMDDHHMM): string {
  const text = convertTimestampToTimelineFormatSplitDotWithTime(moment || Date.now());
  return format === EnumNowTimeFormat.YYYYMM ? text.slice(0, "2024.03".length) : text;
}

/** "2024.03.05". The default is the current time. */
export function getNowTimeFormatMonth(moment?: Moment | null): string {
  return convertTimestampToTimelineFormatSplitDot(moment || Date.now());
}
