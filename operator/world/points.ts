import { DAY, YEAR } from "./durations";

export interface PointEntry {
  title: string;
  body: string;
  amount: number;
  /** Absent for points that were spent. */
  expireAt?: number;
  createdAt: number;
}

export function earnedEntry(title: string, body: string, amount: number, now = Date.now()): PointEntry {
  return { title, body, amount, createdAt: now, expireAt: now + YEAR };
}

export function spentEntry(title: string, body: string, amount: number, now = Date.now()): PointEntry {
  return { title, body, amount: -amount, createdAt: now };
}

/**
 * Returns the points that can be spent, and how many of them expire within 30 days. The oldest points are spent first.
 */
export function pointBalance(entries: readonly PointEntry[], now = Date.now()) {
  let pointsToDeduct = entries.reduce((sum, { amount }) => sum + Math.max(0, -amount), 0);
  const remaining = entries
    .filter(({ amount }) => amount > 0)
    .sort((one, other) => (one.expireAt ?? 0) - (other.expireAt ?? 0))
    .map(({ amount, expireAt = 0 }) => {
      const used = Math.min(amount, pointsToDeduct);
      pointsToDeduct -= used;
      return { left: amount - used, expireAt };
    })
    .filter(({ expireAt }) => expireAt > now);
  const sum = (parts: typeof remaining) => parts.reduce((total, { left }) => total + left, 0);
  return { payable: sum(remaining), expiringSoon: sum(remaining.filter(({ expireAt }) => expireAt < now + 30 * DAY)) };
}
