import { makeVar } from "@apollo/client/cache";
import type { PcPostOrderTypeEnum } from "@/api/graphql/communityEnums";

/** What the user can select in the feed's filter. Each list has at most one id. */
export interface PostFilter {
  designerIds: string[];
  categoryIds: string[];
  lineupIds: string[];
  orderType: PcPostOrderTypeEnum;
}

export const DEFAULT_ORDER = "CREATED_AT";

/** Kept until the app closes, also after sign-out. */
export const postSearchFilter = makeVar<PostFilter & { isDesc: true; engineType: "IN_HOUSE"; statusList: "PUBLISHED" }>(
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

export function handlePostSearchFilter(change: Partial<PostFilter>) {
  postSearchFilter({ ...postSearchFilter(), ...change });
}

/** Shows the newest posts of these brands, or of all brands. */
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
