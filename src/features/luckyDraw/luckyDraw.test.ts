// @vitest-environment jsdom
import { expect, test } from "vitest";
import { groupByMonth } from "@/features/luckyDraw/calendar/months";
import { chooseCampaign, mainButtonOf } from "@/features/luckyDraw/campaign/campaignRules";
import { winnerGroupsOf } from "@/features/luckyDraw/winners/winnerGroups";

const over = { id: "over", isActive: false };
const running = (id: string) => ({ id, isActive: true });

test.each([
  [[over, running("first"), running("second")], "second", "first"],
  [[over], "asked", "over"],
  [[], "asked", "asked"],
  [[], "", "LD0000000001"],
])("of the campaigns %j, asked for '%s', %s is shown", (listed, asked, shown) => {
  expect(chooseCampaign(listed, asked)).toBe(shown);
});

test.each([
  [true, 60_000, "당첨자 발표 대기 중", false],
  [true, -60_000, "당첨자 확인하기", true],
  [false, 60_000, "응모완료", false],
])("for one who has entered: ended %s, announced in %i ms", (hasEnded, wait, label, isEnabled) => {
  const draw = { isParticipated: true, announcementAt: Date.now() + wait };
  expect(mainButtonOf(draw, hasEnded)).toEqual({ label, isEnabled });
});

test("the calendar begins a group whenever the month or the year changes", () => {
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
  const groups = winnerGroupsOf([{}, { winners: [] }, { winners }, { winners: [won("C", "cap", "u5")] }]);

  const lines = groups.flatMap(({ groupName, rewardList }) =>
    rewardList.map((reward) => [groupName, reward.rewardName, ...reward.userNameList.map(({ userName }) => userName)]),
  );
  expect(lines.map((line) => line.join(" "))).toEqual(["A bag u1 u3", "A ring u4", "B bag u2"]);
});
