/*
 * Checks the attendance rules on a fresh world with fixed times, so the result depends neither on
 * the clock nor on the time zone of the machine.
 */
import { expect, test } from "vitest";
import { createWorld } from "../localWorld";
import { attend, attendanceOf } from "./attendance";
import { NEWCOMER_ID } from "./seed/people";

test("the third day earns the reward, the fourth starts again, and days end at midnight in Korea", () => {
  const world = createWorld();
  const user = world.users.getOrThrow(NEWCOMER_ID);
  // This is the account's own list, to which attend adds rewards, so `paid` sees later payments.
  const { points } = world.accounts.getOrThrow(user.id);
  const campaign = world.attendanceCampaigns.getOrThrow("AC0000000001");
  const paid = () => points.reduce((sum, { amount }) => sum + amount, 0);

  attend(world, campaign, user, Date.parse("2024-05-01T23:59:00+09:00"));
  // Only two minutes after the first visit, and on the same UTC day, yet a new day in Korea.
  attend(world, campaign, user, Date.parse("2024-05-02T00:01:00+09:00"));
  expect(() => attend(world, campaign, user, Date.parse("2024-05-02T23:00:00+09:00"))).toThrow("이미");
  expect(paid()).toBe(0);

  attend(world, campaign, user, Date.parse("2024-05-03T12:00:00+09:00"));
  expect(paid()).toBe(campaign.reward);

  const nextDay = Date.parse("2024-05-04T12:00:00+09:00");
  expect(attendanceOf(campaign, user, nextDay).days).toEqual([]);
  attend(world, campaign, user, nextDay);
  expect(attendanceOf(campaign, user, nextDay).days).toHaveLength(1);
  expect(paid()).toBe(campaign.reward);
});
