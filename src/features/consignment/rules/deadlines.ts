import type { RequestedItem } from "@/features/consignment/service/requestedItem";
import { twoDigits } from "@/ui/format/number";
import { KOREA_OFFSET, partsOf } from "@/ui/format/time";
import { DAY } from "@/ui/timing/durations";
import { splitTime } from "@/ui/timing/useCurrentLeftTime";

const DAYS_TO_SHIP = 2;
const MONTHS_ON_SALE = 3;
const DAYS_TO_DECIDE = 7;

type Invited = Pick<RequestedItem, "firstProposalGuideAt">;

/** Until then the parcel has to be registered. */
export const shipByDeadline = ({ firstProposalGuideAt }: Invited) => (firstProposalGuideAt ?? 0) + DAYS_TO_SHIP * DAY;

export const isShipByExpired = (request: Invited) => shipByDeadline(request) < Date.now();

/** Until then the seller chooses between the return of an unsold item and a longer sale. */
export function decisionDeadline(estimatedAt: number): number {
  const date = new Date(estimatedAt + KOREA_OFFSET);
  const month = date.getUTCMonth() + MONTHS_ON_SALE;
  const lastDay = new Date(Date.UTC(date.getUTCFullYear(), month + 1, 0)).getUTCDate();
  return date.setUTCMonth(month, Math.min(date.getUTCDate(), lastDay) + DAYS_TO_DECIDE) - KOREA_OFFSET;
}

/** "03월 05일 09:05" */
export function deadlineText(moment: number): string {
  const { month, day, hour, minute } = partsOf(moment);
  return `${month}월 ${day}일 ${twoDigits(hour)}:${twoDigits(minute)}`;
}

/** "1일 02시간 03분 04초", from the largest part that is not zero. */
export function timeLeftText(ms: number): string {
  const { days, hours, minutes, seconds } = splitTime(ms);
  const parts = [`${days}일`, `${twoDigits(hours)}시간`, `${twoDigits(minutes)}분`, `${twoDigits(seconds)}초`];
  return parts.slice([days, hours, minutes].findIndex((part) => part > 0)).join(" ");
}
