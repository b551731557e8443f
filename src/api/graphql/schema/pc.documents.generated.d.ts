/* eslint-disable */
/* prettier-ignore */
import type { TadaDocumentNode, $tada } from 'gql.tada';

declare module 'gql.tada' {
 interface setupCache {
    /** @gql.tada/hash sha256:c845b6b277330e36f1b46e4aa74eaf0e */
    "\n  query ($searchPostsArgs: PcSearchPostsArgs!) {\n    userSearchPosts(searchPostsArgs: $searchPostsArgs) {\n      posts {\n        id\n        images { urlW1XH1 }\n      }\n    }\n  }\n":
      TadaDocumentNode<{ userSearchPosts: { posts: { id: string; images: { urlW1XH1: string; }[]; }[]; }; }, { searchPostsArgs: { itemIds?: string[] | null | undefined; lineupIds: string[]; designerIds: string[]; categoryIds: string[]; engineType: "ALGORIA" | "CLOUD_SEARCH" | "IN_HOUSE"; statusList: ("DRAFT" | "HIDE" | "PUBLISHED" | "BANNED" | "DELETED" | "REPORTED")[]; isDesc: boolean; orderType: "ACCURACY" | "COMMENT_COUNT" | "CREATED_AT" | "FOLLOW_COUNT" | "ITEM_RELATED" | "LATEST_COMMENT" | "REACTION_COUNT" | "VIEW_COUNT"; }; }, void>;
  }
}
