import graphqlClient from "@/api/graphql/client";
import { SELLER_GET_SELLING_ITEM_UPLOAD, SELLER_UPDATE_SELLING_ITEM_UPLOAD } from "@/api/graphql/documents/itemDraft";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { readServerError } from "@/api/serverError";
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

/** The server takes every member as the new value, so the draft must have been loaded. */
export function toUpsertArgs(draft: Draft & { id: string }) {
  const { whenToGetIt, representativeColors, locationDescription = "" } = draft;
  const designerId = draft.designers?.[0]?.id;
  return {
    id: draft.id,
    condition: draft.condition ?? "UNKNOWN",
    name: draft.name ?? "",
    priceAmount: draft.price ?? 0,
    whenToGetIt: whenToGetIt instanceof Date ? whenToGetIt.toJSON() : (whenToGetIt ?? 0),
    whereToGetIt: draft.whereToGetIt ?? "",
    description: draft.description ?? "",
    designerIds: designerId ? [designerId] : [],
    isAllowDirectTransaction: Boolean(locationDescription && draft.isAllowDirectTransaction),
    locationDescription,
    ...(representativeColors && { representativeColors: representativeColors.map(({ type }) => type) }),
    productId: draft.product?.id ?? "",
    categoryId: draft.category?.id ?? "",
    lineupId: draft.lineup?.id ?? "",
    subName: draft.subName ?? "",
    whenPurchasePriceAmount: draft.whenPurchasePrice?.amount ?? 0,
  };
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
