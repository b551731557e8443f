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

/** The winners of the first campaign that has any, by group and reward, each in the order of its first mention. */
export function winnerGroupsOf(campaigns: readonly { winners?: readonly Winner[] | null }[]): LuckyDrawWinnerGroup[] {
  const winners = campaigns.find((campaign) => campaign.winners?.length)?.winners ?? [];
  return groupedBy(winners, "groupName").map(([groupName, members]) => ({
    groupName,
    rewardList: groupedBy(members, "rewardName").map(([rewardName, userNameList]) => ({ rewardName, userNameList })),
  }));
}

function groupedBy(winners: readonly Winner[], field: keyof Winner) {
  const groups = new Map<string, Winner[]>();
  for (const winner of winners) groups.set(winner[field], [...(groups.get(winner[field]) ?? []), winner]);
  return [...groups];
}
