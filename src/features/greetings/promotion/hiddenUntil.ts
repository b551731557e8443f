import { appConfig } from "@/config/appConfig";
import { startOfDay } from "@/ui/format/time";
import { DAY, HOUR } from "@/ui/timing/durations";

/** Until when the greeting stays away after "오늘 그만 보기": for the rest of that day, or for an hour in trial builds. */
export function hiddenUntil(closedAt: number, isDevelopment = appConfig.IS_DEVELOPMENT): number {
  if (closedAt === 0) return 0;
  if (isDevelopment) return closedAt + HOUR;
  return startOfDay(closedAt) + DAY;
}
