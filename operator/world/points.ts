import { DAY } from "./durations";

/** Points earned, or spent when below 0. */
export interface PointEntry {
  title: string;
  body: string;
  amount: number;
  /** Points that were spent do not expire. */
  expireAt?: number;
  createdAt: number;
}

export function earned(title: string, body: string, amount: number, now = Date.now()): PointEntry {
  return { title, body, amount, createdAt: now, expireAt: now + 365 * DAY };
}

export function spent(title: string, body: string, amount: number, now = Date.now()): PointEntry {
  return { title, body, amount: -amount, createdAt: now };
}

/** What can be spent, oldest points first, and how much of it is lost within 30 days. */
export function pointBalance(entries: readonly PointEntry[], now = Date.now()) {
  let toSpend = entries.reduce((sum, { amount }) => sum + Math.max(0, -amount), 0);
  const kept = entries
    .filter(({ amount }) => amount > 0)
    .sort((one, other) => (one.expireAt ?? 0) - (other.expireAt ?? 0))
    .map(({ amount, expireAt = 0 }) => {
      const used = Math.min(amount, toSpend);
      toSpend -= used;
      return { left: amount - used, expireAt };
    })
    .filter(({ expireAt }) => expireAt > now);
  const sum = (parts: typeof kept) => parts.reduce((total, { left }) => total + left, 0);
  return { payable: sum(kept), expiringSoon: sum(kept.filter(({ expireAt }) => expireAt < now + 30 * DAY)) };
}
