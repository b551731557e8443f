interface Winner {
  groupName: string;
  rewardName: string;
  userName: string;
  userNickname: string;
}

export interface LuckyDrawWinnerGroup {
  groupName: string;
  rewardList: { rewardName: string; userNameList: Winner[] }[];
}

/** Groups the winners of the first campaign that has any, by group and reward, in the server's order. */
export function groupWinners(campaigns: readonly { winners?: readonly Winner[] | null }[]): LuckyDrawWinnerGroup[] {
  const winners = campaigns.find((campaign) => campaign.winners?.length)?.winners ?? [];
  return groupBy(winners, "groupName").map(([groupName, members]) => ({
    groupName,
    rewardList: groupBy(members, "rewardName").map(([rewardName, userNameList]) => ({ rewardName, userNameList })),
  }));
}

function groupBy(winners: readonly Winner[], field: keyof Winner) {
  const groups = new Map<string, Winner[]>();
  for (const winner of winners) groups.set(winner[field], [...(groups.get(winner[field]) ?? []), winner]);
  return [...groups];
}
