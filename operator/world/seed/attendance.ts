/*
 * Creates two attendance campaigns that share one period and deck. The first starts with two
 * attended days for the buyer, the second with none.
 */
import { type AttendanceCampaign, dayOf } from "../attendance";
import { DAY } from "../durations";
import { BUYER_ID } from "./people";

export function seedAttendance(now: number): AttendanceCampaign[] {
  // Relative to `now`, so both campaigns are already running: day 31 of 90.
  const period = { fromAt: now - 30 * DAY, toAt: now + 60 * DAY, deckId: "DK0000000104" };
  return [
    {
      ...period,
      id: "AC0000000001",
      name: "3일 출석 체크",
      nameTag: "attendance_3_days",
      reward: 1_000,
      daysForReward: 3,
      // The buyer needs one more day to earn the points.
      attendedDays: new Map([[BUYER_ID, [dayOf(now) - 2, dayOf(now) - 1]]]),
    },
    {
      ...period,
      id: "AC0000000002",
      name: "5일 출석 체크",
      nameTag: "attendance_5_days",
      reward: 2_000,
      daysForReward: 5,
      attendedDays: new Map(),
    },
  ];
}
