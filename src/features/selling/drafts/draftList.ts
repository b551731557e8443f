import type { ResultOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import type { SELLER_DRAFT_ITEM_LIST_FIELDS } from "@/api/graphql/documents/fragments";
import { SELLER_CANCEL_SELLING_ITEM, SELLER_LIST_SELLING_DRAFTS_ITEMS } from "@/api/graphql/documents/sellingItem";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { AFRESH } from "@/features/selling/saving/draftRequests";
import { makePersonalVar } from "@/session/signOut";
import { userVar } from "@/state/person/session";
import { GLOBAL_FROM_AT } from "@/ui/format/time";

export type DraftRow = ResultOf<typeof SELLER_DRAFT_ITEM_LIST_FIELDS>;

/** The seller's drafts and rejected items, as far as they have a photograph or a name to be known by. */
export const draftListVar = makePersonalVar<DraftRow[]>([]);

/** The last question for them got no answer. */
export const draftsFailedVar = makePersonalVar(false);

let questions = 0;

/** After a failure the list stays as it was. */
export async function refreshDrafts() {
  const userId = userVar()?.id;
  if (!userId) return;
  const own = ++questions;
  const isAwaited = () => own === questions && userVar()?.id === userId;
  try {
    const { data } = await graphqlClient.query({
      query: SELLER_LIST_SELLING_DRAFTS_ITEMS,
      variables: { listSellingItemsArgs: { userId, fromAt: GLOBAL_FROM_AT, statusIn: ["DRAFT", "REJECTED"] } },
      ...AFRESH,
    });
    if (!isAwaited()) return;
    draftsFailedVar(false);
    draftListVar(data?.sellerListSellingItems.items.filter(({ thumbnailImage, name }) => thumbnailImage || name) ?? []);
  } catch (error) {
    if (isAwaited()) draftsFailedVar(true);
    sendError(EnumResolverName.sellerListSellingItems, error);
  }
}

async function deleteDraft(itemId: string): Promise<boolean> {
  try {
    await graphqlClient.mutate({ mutation: SELLER_CANCEL_SELLING_ITEM, variables: { itemId } });
    draftListVar(draftListVar().filter(({ id }) => id !== itemId));
    return true;
  } catch (error) {
    sendError(EnumResolverName.sellerCancelSellingItem, error);
    return false;
  }
}

/** One that fails does not hold up the others. Whether all are gone. */
export async function deleteDrafts(ids: readonly string[]): Promise<boolean> {
  const outcomes = await Promise.all(ids.map(deleteDraft));
  void refreshDrafts();
  return outcomes.every(Boolean);
}
