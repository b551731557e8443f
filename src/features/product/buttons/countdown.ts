import { twoDigits } from "@/ui/format/number";
import { splitTime } from "@/ui/timing/useCurrentLeftTime";

/** The time that is left, as hours, minutes and seconds on the last day and as nothing before. */
export function dhm(ms: number): string {
  const { days, hours, minutes, seconds } = splitTime(ms);
  return days > 0 ? "" : [hours, minutes, seconds].map(twoDigits).join(":");
}
