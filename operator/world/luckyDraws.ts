import type { StoredImage } from "./images";
import { alarmsOf } from "./keywordAlarms";
import { titledRefusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

const MIN_KEYWORDS = 3;

export interface LuckyDraw {
  id: string;
  title: string;
  targetDescription: string;
  howToParticipate: string;
  banner: StoredImage;
  /** A square picture for the calendar and popup banners. */
  tile?: StoredImage;
  /** If not empty, a user needs keyword alarms for three of them to enter. */
  keywords: { keyword: string; image?: StoredImage }[];
  numberOfWinners: number;
  startAt: number;
  endAt: number;
  announcementAt: number;
  winners: { groupName: string; rewardName: string; userName: string; userNickname: string }[];
}

export const isOpen = ({ startAt, endAt }: LuckyDraw, now = Date.now()) => startAt <= now && now < endAt;

export function enterDraw(world: World, user: User, draw: LuckyDraw, now = Date.now()): void {
  const { luckyDraws } = world.accounts.getOrThrow(user.id);
  const cannotEnter = (reason: string) => titledRefusal("응모할 수 없습니다.", reason);
  if (!isOpen(draw, now)) throw cannotEnter("응모 기간이 아닙니다.");
  if (luckyDraws.has(draw.id)) throw cannotEnter("이미 응모하셨습니다.");
  const matchingAlarms = alarmsOf(world, user).filter((alarm) =>
    draw.keywords.some(({ keyword }) => keyword === alarm.keyword),
  );
  if (draw.keywords.length > 0 && matchingAlarms.length < MIN_KEYWORDS)
    throw cannotEnter("관심 상품을 3개 이상 골라 주세요.");
  luckyDraws.set(draw.id, now);
}

/** Ends the current draw, and announces its winners at once. */
export function endDraw({ luckyDraws }: World, now = Date.now()): void {
  for (const draw of luckyDraws.all) if (isOpen(draw, now)) Object.assign(draw, { endAt: now, announcementAt: now });
}

/** Ends the current draw, and starts the next one. */
export function startNextDraw(world: World, now = Date.now()): void {
  endDraw(world, now);
  const next = world.luckyDraws.all.find(({ startAt }) => startAt > now);
  if (next) next.startAt = now;
}
