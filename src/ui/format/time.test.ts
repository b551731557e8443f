import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import * as dates from "./dateTexts";
import * as time from "./time";

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const march5 = (hour: number, minute: number) => Date.UTC(2024, 2, 5, hour - 9, minute);

describe("ages", () => {
  beforeEach(() => {
    vi.useFakeTimers({ now: march5(12, 0) });
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  test.each([
    [-MINUTE, "방금", "방금"],
    [59 * SECOND, "방금", "방금"],
    [MINUTE, "1분 전", "1분 전"],
    [HOUR - SECOND, "59분 전", "59분 전"],
    [HOUR, "1시간 전", "1시간 전"],
    [DAY - SECOND, "23시간 전", "23시간 전"],
    [DAY, "어제", "1일 전"],
    [2 * DAY - SECOND, "어제", "1일 전"],
    [2 * DAY, "2일 전", "2일 전"],
    [3 * DAY - SECOND, "2일 전", "2일 전"],
    [3 * DAY, "3일 전", "2024년 03월 02일"],
    [30 * DAY - SECOND, "29일 전", "2024년 02월 04일"],
    [30 * DAY, "1달 전", "2024년 02월 04일"],
    [360 * DAY - SECOND, "11달 전", "2023년 03월 11일"],
    [360 * DAY, "1년 전", "2023년 03월 11일"],
  ])("%s ms ago is written as %s, and for a post as %s", (age, text, textOfPost) => {
    expect(time.convertTimestampToTimeFormat(Date.now() - age)).toBe(text);
    expect(time.convertTimestampToTimeFormatForMoment(String(Date.now() - age))).toBe(textOfPost);
  });

  test("a missing time differs from the time 0", () => {
    expect(time.convertTimestampToTimeFormat()).toBe("---");
    expect(time.convertTimestampToTimeFormat(0)).toBe("54년 전");
  });
});

test.each([
  [time.convertTimestampToTimelineFormat, "2024년 03월 05일 화요일"],
  [time.convertTimestampToTimelineFormatSplitDot, "2024.03.05"],
  [time.convertTimestampToTimelineFormatNoSplitDot, "20240305"],
  [time.convertTimestampToTimelineFormatSplitDotWithTime, "2024.03.05 09:05"],
  [time.convertTimestampToTimelineWithTimeFormatNoSplitDot, "24.03.05 09:05"],
  [time.convertTimestampToTimelineFormatYMDHStandard, "2024. 03. 05 9:00 기준"],
  [time.getNowTimeFormat, "2024.03.05 09:05"],
  [time.getNowTimeFormatMonth, "2024.03.05"],
  [dates.convertTimestampToTimelineFormatYMDHMS, "2024년 03월 05일 9시 5분 0초"],
  [dates.getNowTimeFormatAtMonth, "2024.03.05"],
  [dates.getNowTimeFormatAtByMonth, "2024.03"],
  [dates.getTranferDateFormat, "2024.3"],
])("%o writes %s", (write, text) => {
  expect(write(march5(9, 5))).toBe(text);
  expect(write(String(march5(9, 5)))).toBe(text);
});

test("an unknown date gives an empty text, and date parts keep their types", () => {
  expect([dates.getNowTimeFormatAtMonth(0), dates.getNowTimeFormatAtByMonth("")]).toEqual(["", ""]);
  const moment = march5(9, 5) + 7 * SECOND;
  const parts = { yyyy: 2024, mm: "03", dd: "05", HH: 9, MM: 5, SS: 7 };
  expect(dates.convertTimestampToTimelineFormatYMDHMSEach(moment)).toEqual(parts);
});

test.each([
  [0, 0, "오전 00:00", "03/4(월) "],
  [1, 0, "오전 01:00", "03/05(화) 밤 1시"],
  [6, 0, "오전 06:00", "03/05(화) 아침 6시"],
  [11, 59, "오전 11:59", "03/05(화) 아침 11시"],
  [12, 0, "오후 12:00", "03/05(화) 낮 12시"],
  [13, 5, "오후 01:05", "03/05(화) 낮 1시"],
  [18, 0, "오후 06:00", "03/05(화) 밤 6시"],
  [23, 58, "오후 11:58", "03/05(화) 밤 11시"],
  [23, 59, "오후 11:59", "03/05(화)까지"],
])("%s:%s is written as %s in a chat and as %s in a lucky draw", (hour, minute, chat, draw) => {
  expect(time.convertTimestampToChatTimeFormat(march5(hour, minute))).toBe(chat);
  expect(time.convertTimestampToTimeLineForLuckyDraw(march5(hour, minute))).toBe(draw);
});

test("a lucky draw that ends at midnight shows the previous day, also across months", () => {
  expect(time.convertTimestampToTimeLineForLuckyDraw(Date.UTC(2024, 1, 29, 15))).toBe("02/29(목) ");
  expect(time.convertTimestampToTimeLineForLuckyDraw(march5(9, 0), false)).toBe("3/5(화) 아침 9시");
});
