import { makeVar } from "@apollo/client/cache";
import type { PcPostOrderTypeEnum } from "@/api/graphql/communityEnums";

/** What a person can choose of the feed's filter. Each list holds one id at most. */
export interface PostChoice {
  designerIds: string[];
  categoryIds: string[];
  lineupIds: string[];
  orderType: PcPostOrderTypeEnum;
}

export const DEFAULT_ORDER = "CREATED_AT";

/** Lasts for the whole run, also over a sign-out. */
export const postSearchFilter = makeVar<PostChoice & { isDesc: true; engineType: "IN_HOUSE"; statusList: "PUBLISHED" }>(
  {
    designerIds: [],
    categoryIds: [],
    lineupIds: [],
    orderType: DEFAULT_ORDER,
    isDesc: true,
    engineType: "IN_HOUSE",
    statusList: "PUBLISHED",
  },
);

export function handlePostSearchFilter(change: Partial<PostChoice>) {
  postSearchFilter({ ...postSearchFilter(), ...change });
}

/** The newest posts of these brands, or of all. */
export function resetPostSearchFilter(designerIds: string[] = []) {
  handlePostSearchFilter({ designerIds, categoryIds: [], lineupIds: [], orderType: DEFAULT_ORDER });
}

export const postOrderTypeKRTable = [
  { orderType: "CREATED_AT", korean: "최신순" },
  { orderType: "VIEW_COUNT", korean: "인기순" },
  { orderType: "REACTION_COUNT", korean: "좋아요 많은 순" },
  { orderType: "COMMENT_COUNT", korean: "댓글 많은 순" },
  { orderType: "LATEST_COMMENT", korean: "최신 댓글 순" },
] as const;
