import graphqlClient from "@/api/graphql/client";
import { SELLER_REQUEST_ITEM_REVIEW_UPLOAD } from "@/api/graphql/documents/itemDraft";
import { MY_SELLER_LIST_SELLING_ITEMS } from "@/api/graphql/documents/sellingItem";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { isRefusal } from "@/api/outcome";
import { explainNotEditable } from "@/features/items/menus/explainNotEditable";
import { saveDraft } from "@/features/selling/saving/draftRequests";
import { currentSession } from "@/features/selling/saving/draftSession";
import type { Draft } from "@/state/selling/draft";
import { onUpdateMySellingItemListItem } from "@/state/slices/tradeHistories";
import { getMySellingItemArgs } from "@/state/slices/tradeHistoryRequests";
import { store } from "@/state/store";
import { userVar } from "@/state/user/session";
import { GLOBAL_FROM_AT } from "@/ui/format/time";
import { showFailurePopup } from "@/ui/overlay/popup/showFailure";

const LISTED_STATUSES = ["PUBLISHED", "CONCLUDED", "SOLD", "SOLD_EXTERNAL", "FAKE"];

/** Resolves to true if everything is saved. Otherwise shows an error. */
async function saveAllChanges(): Promise<boolean> {
  if (await currentSession()?.flush()) return true;
  showFailurePopup(undefined, "판매글을 저장하지 못했습니다.");
  return false;
}

/** Saves all changes first, because the request contains only the item's id. Resolves to true on success. */
export async function onCallRequestSellingItem(itemId: string): Promise<boolean> {
  if (!(await saveAllChanges())) return false;
  const listSellingItemsArgs = { fromAt: GLOBAL_FROM_AT, userId: userVar()?.id, statusIn: LISTED_STATUSES };
  try {
    await graphqlClient.mutate({
      mutation: SELLER_REQUEST_ITEM_REVIEW_UPLOAD,
      variables: { itemId },
      refetchQueries: [{ query: MY_SELLER_LIST_SELLING_ITEMS, variables: { listSellingItemsArgs } }],
    });
    return true;
  } catch (error) {
    sendError(EnumResolverName.sellerRequestItemReview, error);
    showFailurePopup(error, "판매글을 등록하지 못했습니다.");
    return false;
  }
}

/** Saves the edits to an item on sale. Resolves to true if the server accepts them. */
export async function onCallUpdateSellingItem(draft: Draft & { id: string }): Promise<boolean> {
  try {
    await saveDraft(draft);
  } catch (error) {
    if (isRefusal(error)) explainNotEditable();
    else showFailurePopup(error, "판매글을 저장하지 못했습니다.");
    return false;
  }
  void store.dispatch(onUpdateMySellingItemListItem(getMySellingItemArgs({ itemId: draft.id })));
  return true;
}
