import { twoDigits } from "@/ui/format/number";
import { splitTime } from "@/ui/timing/useCurrentLeftTime";

/** Formats the remaining time as "HH:MM:SS". Empty if a day or more remains. */
export function dhm(ms: number): string {
  const { days, hours, minutes, seconds } = splitTime(ms);
  return days > 0 ? "" : [hours, minutes, seconds].map(twoDigits).join(":");
}
