import { DAY } from "../durations";
import type { KeywordAlarm } from "../keywordAlarms";
import { BUYER_ID } from "./people";

export function seedKeywordAlarms(now: number): KeywordAlarm[] {
  return ["플랩백", "에르메스 버킨", "빈티지 시계"].map((keyword, index) => ({
    id: `KA000000000${index + 1}`,
    userId: BUYER_ID,
    keyword,
    isAlertEnabled: index !== 2,
    createdAt: now - (5 - index) * DAY,
  }));
}
