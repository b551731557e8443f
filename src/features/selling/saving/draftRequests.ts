import graphqlClient from "@/api/graphql/client";
import { SELLER_GET_SELLING_ITEM_UPLOAD, SELLER_UPDATE_SELLING_ITEM_UPLOAD } from "@/api/graphql/documents/itemDraft";
import { reportAndRethrow, sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { readServerError } from "@/api/serverError";
import { toUpsertArgs } from "@/features/selling/saving/savedFields";
import { type Draft, type StoredDraft, withSortedColors } from "@/state/selling/draft";

export const PLACE_MISSING = "직거래 장소를 입력해주세요.";

/** Query options that force a new request: no cached result, and no sharing of an identical request in progress. */
export const BYPASS_CACHE = { fetchPolicy: "no-cache", context: { queryDeduplication: false } } as const;

export class UnknownItem extends Error {}

/** Reports a failure and rethrows it. */
export function readDraft(itemId: string) {
  return fetchDraft(itemId).catch(reportAndRethrow(EnumResolverName.userGetItem));
}

async function fetchDraft(itemId: string): Promise<StoredDraft & Pick<Draft, "isFullyLoaded">> {
  const { data } = await graphqlClient.query({
    query: SELLER_GET_SELLING_ITEM_UPLOAD,
    variables: { itemId },
    ...BYPASS_CACHE,
  });
  if (!data?.userGetItem) throw new UnknownItem("The server knows no such item");
  return { ...withSortedColors(data.userGetItem), isFullyLoaded: true };
}

/** Reports a failure and rethrows it. */
export async function saveDraft(draft: Draft & { id: string }) {
  try {
    const variables = { updateSellingItemArgs: toUpsertArgs(draft) };
    await graphqlClient.mutate({ mutation: SELLER_UPDATE_SELLING_ITEM_UPLOAD, variables });
  } catch (error) {
    if (!readServerError(error).message.includes(PLACE_MISSING))
      sendError(EnumResolverName.sellerUpdateSellingItem, error);
    throw error;
  }
}
