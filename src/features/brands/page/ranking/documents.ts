/*
 * Defines the query for a brand's hourly ranking and derives the row type from it, so a field
 * added to the query also reaches the type.
 */
import type { ResultOf } from "gql.tada";
import { graphql } from "@/api/graphql/pd";

export const USER_LIST_TOP10_PRODUCTS_FOR_HOUR_BY_DESIGNER = graphql(`
  query Query($userListTop10ProductIntput: UserListTop10ProductIntput!) {
    userListTop10ProductsForHourByDesigners(UserListTop10ProductIntput: $userListTop10ProductIntput) {
      products {
        id
        name
        productPositionChangeValue
        productPositionType
        thumbnailImage { urlW1XH1 url }
        mostViewedItemThumbnailImage { url }
      }
      fromAt
    }
  }
`);

type Answer = ResultOf<typeof USER_LIST_TOP10_PRODUCTS_FOR_HOUR_BY_DESIGNER>;
/**
 * `NonNullable` drops the case of a missing list before one element's type is taken.
 */
export type RankedProduct = NonNullable<Answer["userListTop10ProductsForHourByDesigners"]["products"]>[number];
