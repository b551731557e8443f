import { expect, test } from "vitest";
import { UserCouponDto, UserCouponDto_Status } from "@/api/protocol/records/coupon";
import { HOUR } from "@/ui/timing/durations";
import { daysLeft, periodOf } from "./couponTexts";

const now = Date.UTC(2026, 4, 1);
const { ACTIVE, EXPIRED, PENDING } = UserCouponDto_Status;

test.each([
  ["ends in 7 days and 23 hours", ACTIVE, 191 * HOUR, 7],
  ["ends in 8 days", PENDING, 192 * HOUR, undefined],
  ["ended a few hours ago", ACTIVE, -5 * HOUR, 0],
  ["has expired", EXPIRED, 30 * HOUR, undefined],
  ["has no end", ACTIVE, undefined, undefined],
] as const)("returns the days left of a coupon that %s", (_case, status, left, days) => {
  const toAt = left === undefined ? undefined : { value: now + left };
  expect(`${daysLeft(UserCouponDto.create({ status, toAt }), now)}`).toBe(`${days}`);
});

test("shows no end date for a coupon that does not expire", () => {
  expect(periodOf(UserCouponDto.create({ fromAt: { value: now } }))).toMatch(/^2026\.\d\d\.\d\d \d\d:\d\d \n~$/);
  expect(periodOf(UserCouponDto.create({}))).toBe("");
});
