import graphqlClient from "@/api/graphql/client";
import {
  USER_CATEGORIES_WITHOUT_CUSTOM_CATEGORIES_UPLOAD,
  USER_LIST_LINEUPS_BY_DESIGNER_AND_CATEGORY,
  USER_LIST_PRODUCTS_BY_LINEUP_ID_UPLOAD,
} from "@/api/graphql/documents/itemDraft";
import { reportAndRethrow } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import type { ItemNaming } from "@/state/selling/draft";

export async function listCategories() {
  const { data } = await graphqlClient.query({ query: USER_CATEGORIES_WITHOUT_CUSTOM_CATEGORIES_UPLOAD });
  return data?.userCategoriesWithoutCustomCategories ?? [];
}

export async function listLineups({ designers, category }: ItemNaming) {
  const input = { designerId: designers?.[0]?.id ?? "", categoryId: category?.id ?? "" };
  const { data } = await graphqlClient
    .query({
      query: USER_LIST_LINEUPS_BY_DESIGNER_AND_CATEGORY,
      variables: { userListLineupsByDesignerAndCategoryInput: input },
    })
    .catch(reportAndRethrow(EnumResolverName.userListLineupGroups));
  return data?.userListLineupsByDesignerAndCategory ?? [];
}

export async function listProducts(lineupId = "") {
  const { data } = await graphqlClient
    .query({ query: USER_LIST_PRODUCTS_BY_LINEUP_ID_UPLOAD, variables: { userListProductsByLineupArgs: { lineupId } } })
    .catch(reportAndRethrow(EnumResolverName.userListProductsByLineupId));
  return data?.userListProductsByLineupId ?? [];
}
