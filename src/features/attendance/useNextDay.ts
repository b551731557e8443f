import { useEffect, useState } from "react";
import { readClockDifference } from "@/api/gateway/serverTime";
import { loadUntilDone } from "@/api/recovery";
import { startOfDay } from "@/ui/format/time";
import { DAY } from "@/ui/timing/durations";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";

/** Calls `onNextDay` once when the server's day has changed since the component mounted. The phone's clock may be wrong. */
export function useNextDay(onNextDay: () => void) {
  const [nextDay, setNextDay] = useState<number>();

  useEffect(() => {
    const mountedAt = Date.now();
    return loadUntilDone(async () => {
      const difference = await readClockDifference();
      setNextDay(startOfDay(mountedAt + difference) + DAY - difference);
    });
  }, []);

  useCurrentLeftTime(nextDay, onNextDay);
}
