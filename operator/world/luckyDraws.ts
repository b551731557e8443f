import type { StoredImage } from "./images";

export interface LuckyDraw {
  id: string;
  title: string;
  targetDescription: string;
  howToParticipate: string;
  banner: StoredImage;
  numberOfWinners: number;
  startAt: number;
  endAt: number;
  announcementAt: number;
  winners: { groupName: string; rewardName: string; userName: string; userNickname: string }[];
}

export const isOpen = ({ startAt, endAt }: LuckyDraw, now = Date.now()) => startAt <= now && now < endAt;
