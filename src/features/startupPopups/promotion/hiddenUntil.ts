import { appConfig } from "@/config/appConfig";
import { startOfDay } from "@/ui/format/time";
import { DAY, HOUR } from "@/ui/timing/durations";

/** Returns when the sheet may appear again after "오늘 그만 보기": the next day, or after an hour in development builds. */
export function getHiddenUntil(closedAt: number, isDevelopment = appConfig.IS_DEVELOPMENT): number {
  if (closedAt === 0) return 0;
  if (isDevelopment) return closedAt + HOUR;
  return startOfDay(closedAt) + DAY;
}
