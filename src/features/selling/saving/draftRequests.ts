import graphqlClient from "@/api/graphql/client";
import { SELLER_GET_SELLING_ITEM_UPLOAD, SELLER_UPDATE_SELLING_ITEM_UPLOAD } from "@/api/graphql/documents/itemDraft";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { readServerError } from "@/api/serverError";
import { toUpsertArgs } from "@/features/selling/saving/savedFields";
import { type Draft, type StoredDraft, withColorsInOrder } from "@/state/selling/draft";

export const PLACE_MISSING = "직거래 장소를 입력해주세요.";

/** Asks the server itself: neither the cache nor an earlier question that is still under way answers. */
export const AFRESH = { fetchPolicy: "no-cache", context: { queryDeduplication: false } } as const;

export class UnknownItem extends Error {}

/** A failure is reported, and thrown. */
export async function readDraft(itemId: string): Promise<StoredDraft> {
  try {
    const { data } = await graphqlClient.query({
      query: SELLER_GET_SELLING_ITEM_UPLOAD,
      variables: { itemId },
      ...AFRESH,
    });
    if (!data?.userGetItem) throw new UnknownItem("The server knows no such item");
    return withColorsInOrder(data.userGetItem);
  } catch (error) {
    sendError(EnumResolverName.userGetItem, error);
    throw error;
  }
}

/** A failure is reported, and thrown. */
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
