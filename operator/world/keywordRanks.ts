import { HOUR } from "./durations";
import type { Item } from "./items";
import type { World } from "./world";

const RANKS = 20;

export interface KeywordRank {
  keyword: string;
  rank: number;
  /** Absent: it was not among the first before. */
  previousRank?: number;
}

function mostViewed(world: World, items: readonly Item[]): string[] {
  const views = new Map<string, number>();
  for (const { designerId, lineupId, viewCount } of items) {
    const designer = world.designers.get(designerId);
    const lineup = world.lineups.get(lineupId);
    if (!designer || !lineup) continue;
    const keyword = `${designer.localizedName} ${lineup.name}`;
    views.set(keyword, (views.get(keyword) ?? 0) + viewCount);
  }
  return [...views.entries()]
    .sort(([, one], [, other]) => other - one)
    .slice(0, RANKS)
    .map(([keyword]) => keyword);
}

/** What people look at most, reckoned on the hour, beside what it was before this week's listings came. */
export function keywordRanks(world: World, now = Date.now()) {
  const calculatedAt = now - (now % HOUR);
  const before = mostViewed(
    world,
    world.items.all.filter(({ createdAt }) => createdAt < now - 7 * 24 * HOUR),
  );
  const ranks = mostViewed(world, world.items.all).map((keyword, index): KeywordRank => {
    const previous = before.indexOf(keyword);
    return { keyword, rank: index + 1, previousRank: previous < 0 ? undefined : previous + 1 };
  });
  return { calculatedAt, ranks };
}
