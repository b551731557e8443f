import { useEffect, useState } from "react";

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The time that is left, as hours, minutes and seconds on the last day and as nothing before. */
export function dhm(ms: number): string {
  if (ms >= DAY) return "";
  const parts = [ms / HOUR, (ms % HOUR) / MINUTE, (ms % MINUTE) / SECOND];
  return parts.map((part) => String(Math.floor(part)).padStart(2, "0")).join(":");
}

/**
 * Milliseconds that are left of a span that begins when this is first drawn. They are counted to its end, since timers
 * sleep while the app lies in the background.
 */
export function useRemainingTime(span: number): number {
  const [endAt] = useState(() => Date.now() + span);
  const [remaining, setRemaining] = useState(span);
  const isOver = remaining <= 0;

  useEffect(() => {
    if (isOver) return;
    const timer = setInterval(() => setRemaining(Math.max(0, endAt - Date.now())), SECOND);
    return () => clearInterval(timer);
  }, [endAt, isOver]);

  return remaining;
}
