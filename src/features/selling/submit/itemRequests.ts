import graphqlClient from "@/api/graphql/client";
import { SELLER_REQUEST_ITEM_REVIEW_UPLOAD } from "@/api/graphql/documents/itemDraft";
import { MY_SELLER_LIST_SELLING_ITEMS } from "@/api/graphql/documents/sellingItem";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { isRefusal } from "@/api/outcome";
import { explainNotEditable } from "@/features/items/menus/explainNotEditable";
import { saveDraft } from "@/features/selling/saving/draftRequests";
import { currentSession } from "@/features/selling/saving/draftSession";
import { userVar } from "@/state/person/session";
import type { Draft } from "@/state/selling/draft";
import { onUpdateMySellingItemListItem } from "@/state/slices/tradeHistories";
import { getMySellingItemArgs } from "@/state/slices/tradeHistoryRequests";
import { store } from "@/state/store";
import { GLOBAL_FROM_AT } from "@/ui/format/time";
import { explainFailure } from "@/ui/popup/explainFailure";

const LISTED = ["PUBLISHED", "CONCLUDED", "SOLD", "SOLD_EXTERNAL", "FAKE"];

/** Whether the server holds what the page shows. The seller is told if not. */
async function saveEverything(): Promise<boolean> {
  if (await currentSession()?.flush()) return true;
  explainFailure(undefined, "판매글을 저장하지 못했습니다.");
  return false;
}

/** The request names only the item, so the last save must have arrived before it. Whether the server took it. */
export async function onCallRequestSellingItem(itemId: string): Promise<boolean> {
  if (!(await saveEverything())) return false;
  const listSellingItemsArgs = { fromAt: GLOBAL_FROM_AT, userId: userVar()?.id, statusIn: LISTED };
  try {
    await graphqlClient.mutate({
      mutation: SELLER_REQUEST_ITEM_REVIEW_UPLOAD,
      variables: { itemId },
      refetchQueries: [{ query: MY_SELLER_LIST_SELLING_ITEMS, variables: { listSellingItemsArgs } }],
    });
    return true;
  } catch (error) {
    sendError(EnumResolverName.sellerRequestItemReview, error);
    explainFailure(error, "판매글을 등록하지 못했습니다.");
    return false;
  }
}

/** Sends the edit of an item that is on sale. Whether the server took it. */
export async function onCallUpdateSellingItem(draft: Draft & { id: string }): Promise<boolean> {
  try {
    await saveDraft(draft);
  } catch (error) {
    if (isRefusal(error)) explainNotEditable();
    else explainFailure(error, "판매글을 저장하지 못했습니다.");
    return false;
  }
  void store.dispatch(onUpdateMySellingItemListItem(getMySellingItemArgs({ itemId: draft.id })));
  return saveEverything();
}
