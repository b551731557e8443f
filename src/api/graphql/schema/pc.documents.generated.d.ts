/* eslint-disable */
/* prettier-ignore */
import type { TadaDocumentNode, $tada } from 'gql.tada';

declare module 'gql.tada' {
 interface setupCache {
    /** @gql.tada/hash sha256:cd05ac4a81d240d9dda0c82d80284e3a */
    "\n  query ($searchPostsArgs: PcSearchPostsArgs!) {\n    userSearchPosts(searchPostsArgs: $searchPostsArgs) {\n      posts {\n        id\n        images { urlW1XH1 }\n      }\n    }\n  }\n":
      TadaDocumentNode<{ userSearchPosts: { posts: { id: string; images: { urlW1XH1: string; }[]; }[]; }; }, { searchPostsArgs: { nextToken?: string | null | undefined; statusList: ("DRAFT" | "HIDE" | "PUBLISHED" | "BANNED" | "DELETED" | "REPORTED")[]; engineType: "ALGORIA" | "CLOUD_SEARCH" | "IN_HOUSE"; isDesc: boolean; orderType: "ACCURACY" | "COMMENT_COUNT" | "CREATED_AT" | "FOLLOW_COUNT" | "ITEM_RELATED" | "LATEST_COMMENT" | "REACTION_COUNT" | "VIEW_COUNT"; itemIds?: string[] | null | undefined; lineupIds: string[]; categoryIds: string[]; designerIds: string[]; }; }, void>;
    /** @gql.tada/hash sha256:4378d32f767b7406e67f27181fd4ac46 */
    "\n  query GetBuyerReviewPost($userListPostArgs: PcCheckUserPostBuyerReviewArgs!) {\n    getBuyerReviewPost(userListPostArgs: $userListPostArgs) { id status }\n  }\n":
      TadaDocumentNode<{ getBuyerReviewPost: { id: string; status: "BANNED" | "DELETED" | "DRAFT" | "HIDE" | "PUBLISHED" | "REPORTED"; } | null; }, { userListPostArgs: { itemId: string; }; }, void>;
    /** @gql.tada/hash sha256:4c004174b9f85ea3fc7d62c2764669f0 */
    "\n  query GetDesingersCategoryLineupList($designerPostGroupArgs: PcListDesignerPostGroupArgs!) {\n    listDesignerPostGroup(designerPostGroupArgs: $designerPostGroupArgs) {\n      id\n      tier\n      type\n      name\n      idx\n      nameForKorean\n      nameForEnglish\n      status\n      designerImage { url urlW1XH1 }\n    }\n    listCategoryPostGroups {\n      id\n      name\n      nameForEnglish\n      priority\n      status\n      nameForKorean\n      designerImage { url urlW1XH1 id createdAt }\n    }\n    listAllLineups {\n      image { url urlW1XH1 }\n      name\n      priority\n      designerId\n      id\n      categoryIds\n    }\n  }\n":
      TadaDocumentNode<{ listDesignerPostGroup: { id: string; tier: "TIER_ONE" | "TIER_TWO"; type: "CATEGORY" | "DESIGNER" | "EVENT" | "LINEUP" | "PRODUCT"; name: string; idx: number; nameForKorean: string; nameForEnglish: string; status: "ACTIVE" | "IN_ACTIVE"; designerImage: { url: string; urlW1XH1: string; } | null; }[]; listCategoryPostGroups: { id: string; name: string; nameForEnglish: string; priority: number; status: "ACTIVE" | "IN_ACTIVE"; nameForKorean: string; designerImage: { url: string; urlW1XH1: string; id: string; createdAt: number; } | null; }[]; listAllLineups: { image: { url: string; urlW1XH1: string; } | null; name: string; priority: number; designerId: string; id: string; categoryIds: string; }[]; }, { designerPostGroupArgs: { tiers: ("TIER_ONE" | "TIER_TWO")[]; }; }, void>;
  }
}
