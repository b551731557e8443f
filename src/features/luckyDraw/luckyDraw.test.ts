// @vitest-environment jsdom
import { expect, test } from "vitest";
import { groupByMonth } from "@/features/luckyDraw/calendar/months";
import { chooseCampaign, getMainButton } from "@/features/luckyDraw/campaign/campaignRules";
import { groupWinners } from "@/features/luckyDraw/winners/winnerGroups";

const ended = { id: "ended", isActive: false };
const running = (id: string) => ({ id, isActive: true });

test.each([
  [[ended, running("first"), running("second")], "second", "first"],
  [[ended], "requested", "ended"],
  [[], "requested", "requested"],
  [[], "", "LD0000000001"],
])("of the campaigns %j, with '%s' requested, %s is chosen", (listed, requested, chosen) => {
  expect(chooseCampaign(listed, requested)).toBe(chosen);
});

test.each([
  [true, 60_000, "당첨자 발표 대기 중", false],
  [true, -60_000, "당첨자 확인하기", true],
  [false, 60_000, "응모완료", false],
])("button after entering: ended %s, announced in %i ms", (hasEnded, announcedInMs, label, isEnabled) => {
  const draw = { isParticipated: true, announcementAt: Date.now() + announcedInMs };
  expect(getMainButton(draw, hasEnded)).toEqual({ label, isEnabled });
});

test("the calendar starts a new group when the month or the year changes", () => {
  const draws = ["2024-05", "2024-05", "2024-04", "2024-05", "2023-05"].map((month) => ({
    endAt: Date.parse(`${month}-15`),
  }));
  expect(groupByMonth(draws).map(({ month, title, data }) => `${month} ${title}: ${data.length}`)).toEqual([
    "5 May, 2024: 2",
    "4 Apr, 2024: 1",
    "5 May, 2024: 1",
    "5 May, 2023: 1",
  ]);
});

test("the winners of the first campaign that has any are listed once each, by group and reward", () => {
  const won = (groupName: string, rewardName: string, userName: string) => ({
    groupName,
    rewardName,
    userName,
    userNickname: "같은 별명",
  });
  const winners = [won("A", "bag", "u1"), won("B", "bag", "u2"), won("A", "bag", "u3"), won("A", "ring", "u4")];
  const groups = groupWinners([{}, { winners: [] }, { winners }, { winners: [won("C", "cap", "u5")] }]);

  const lines = groups.flatMap(({ groupName, rewardList }) =>
    rewardList.map((reward) => [groupName, reward.rewardName, ...reward.userNameList.map(({ userName }) => userName)]),
  );
  expect(lines.map((line) => line.join(" "))).toEqual(["A bag u1 u3", "A ring u4", "B bag u2"]);
});
