import type { RequestedItem } from "@/features/consignment/service/requestedItem";
import { twoDigits } from "@/ui/format/number";
import { getDateParts, KOREA_OFFSET } from "@/ui/format/time";
import { DAY } from "@/ui/timing/durations";
import { splitTime } from "@/ui/timing/useCurrentLeftTime";

const DAYS_TO_SHIP = 2;
const MONTHS_ON_SALE = 3;
const DAYS_TO_DECIDE = 7;

type ProposalDate = Pick<RequestedItem, "firstProposalGuideAt">;

/** The deadline to register the parcel. */
export const shipByDeadline = ({ firstProposalGuideAt }: ProposalDate) =>
  (firstProposalGuideAt ?? 0) + DAYS_TO_SHIP * DAY;

export const isShipByExpired = (request: ProposalDate) => shipByDeadline(request) < Date.now();

/** The deadline to choose between an unsold item's return and an extended sale. */
export function decisionDeadline(estimatedAt: number): number {
  const date = new Date(estimatedAt + KOREA_OFFSET);
  const month = date.getUTCMonth() + MONTHS_ON_SALE;
  const lastDay = new Date(Date.UTC(date.getUTCFullYear(), month + 1, 0)).getUTCDate();
  return date.setUTCMonth(month, Math.min(date.getUTCDate(), lastDay) + DAYS_TO_DECIDE) - KOREA_OFFSET;
}

/** "03월 05일 09:05" */
export function deadlineText(moment: number): string {
  const { month, day, hour, minute } = getDateParts(moment);
  return `${month}월 ${day}일 ${twoDigits(hour)}:${twoDigits(minute)}`;
}

/** "1일 02시간 03분 04초". Omits leading parts that are zero. */
export function timeLeftText(ms: number): string {
  const { days, hours, minutes, seconds } = splitTime(ms);
  const parts = [`${days}일`, `${twoDigits(hours)}시간`, `${twoDigits(minutes)}분`, `${twoDigits(seconds)}초`];
  const firstIndex = [days, hours, minutes].findIndex((part) => part > 0);
  return parts.slice(firstIndex < 0 ? parts.length - 1 : firstIndex).join(" ");
}
