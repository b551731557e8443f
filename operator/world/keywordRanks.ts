import { HOUR } from "./durations";
import type { Item } from "./items";
import type { World } from "./world";

const RANK_COUNT = 20;

export interface KeywordRank {
  keyword: string;
  rank: number;
  /** Absent if the keyword was not in the ranking. */
  previousRank?: number;
}

function mostViewedKeywords(world: World, items: readonly Item[]): string[] {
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
    .slice(0, RANK_COUNT)
    .map(([keyword]) => keyword);
}

/** The most viewed product lines, calculated every hour. The previous rank ignores the items of the last seven days. */
export function keywordRanks(world: World, now = Date.now()) {
  const calculatedAt = now - (now % HOUR);
  const previousKeywords = mostViewedKeywords(
    world,
    world.items.all.filter(({ createdAt }) => createdAt < now - 7 * 24 * HOUR),
  );
  const ranks = mostViewedKeywords(world, world.items.all).map((keyword, index): KeywordRank => {
    const previous = previousKeywords.indexOf(keyword);
    return { keyword, rank: index + 1, previousRank: previous < 0 ? undefined : previous + 1 };
  });
  return { calculatedAt, ranks };
}
