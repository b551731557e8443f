import { DAY, KOREA_OFFSET } from "./durations";
import { earnedEntry } from "./points";
import { refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

/** Users who come on several days earn points. */
export interface AttendanceCampaign {
  id: string;
  name: string;
  nameTag: string;
  /** The points for `daysForReward` days. */
  reward: number;
  daysForReward: number;
  fromAt: number;
  toAt: number;
  /** The deck whose blocks the campaign's page shows. */
  deckId: string;
  /** By user id: the days that count towards the next reward, as days since 1970 in Korean time. */
  attendedDays: Map<string, number[]>;
}

export const dayOf = (time: number) => Math.floor((time + KOREA_OFFSET) / DAY);

export function attendanceOf({ attendedDays, daysForReward }: AttendanceCampaign, user?: User, now = Date.now()) {
  const days = (user && attendedDays.get(user.id)) ?? [];
  const hasAttendedToday = days.includes(dayOf(now));
  const isPaidOut = days.length >= daysForReward && !hasAttendedToday;
  return { days: isPaidOut ? [] : days, hasAttendedToday };
}

export function attend(world: World, campaign: AttendanceCampaign, user: User, now = Date.now()): void {
  const { days, hasAttendedToday } = attendanceOf(campaign, user, now);
  if (hasAttendedToday) throw refusal("오늘은 이미 출석했습니다.");
  const attended = [...days, dayOf(now)];
  campaign.attendedDays.set(user.id, attended);
  if (attended.length < campaign.daysForReward) return;
  world.accounts.getOrThrow(user.id).points.unshift(earnedEntry("출석 체크", campaign.name, campaign.reward, now));
}
