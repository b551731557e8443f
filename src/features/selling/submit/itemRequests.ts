import graphqlClient from "@/api/graphql/client";
import { SELLER_REQUEST_ITEM_REVIEW_UPLOAD } from "@/api/graphql/documents/itemDraft";
import { MY_SELLER_LIST_SELLING_ITEMS } from "@/api/graphql/documents/sellingItem";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { isRefusal } from "@/api/outcome";
import { explainNotEditable } from "@/features/items/menus/explainNotEditable";
import { saveDraft } from "@/features/selling/saving/draftRequests";
import type { DraftSession } from "@/features/selling/saving/draftSession";
import { type Draft, isNoLongerDraft } from "@/state/selling/draft";
import { onUpdateMySellingItemListItem } from "@/state/slices/tradeHistories";
import { getMySellingItemArgs } from "@/state/slices/tradeHistoryRequests";
import { store } from "@/state/store";
import { userVar } from "@/state/user/session";
import { GLOBAL_FROM_AT } from "@/ui/format/time";
import { OUTCOME_UNKNOWN, showFailurePopup } from "@/ui/overlay/popup/showFailure";
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";
import { t } from "@/ui/strings/texts";

const LISTED_STATUSES = ["PUBLISHED", "CONCLUDED", "SOLD", "SOLD_EXTERNAL", "FAKE"];

const NOT_SAVED = "판매글을 저장하지 못했습니다.";

/**
 * Puts a draft on sale, or saves the edits to an item on sale. Reads it again first, because the seller may have changed,
 * published or deleted it on another phone while the check list was open. Resolves to the item as it was before the
 * request, or to undefined after showing an error.
 */
export async function sendItem(session: DraftSession) {
  const draft = await session.sync();
  if (!draft) {
    showFailurePopup(undefined, NOT_SAVED);
    return undefined;
  }
  const isAccepted = isNoLongerDraft(draft)
    ? await onCallUpdateSellingItem(draft)
    : await onCallRequestSellingItem(session, draft.id);
  return isAccepted ? draft : undefined;
}

/** Resolves to true if the item is on sale. */
async function onCallRequestSellingItem(session: DraftSession, itemId: string): Promise<boolean> {
  const listSellingItemsArgs = { fromAt: GLOBAL_FROM_AT, userId: userVar()?.id, statusIn: LISTED_STATUSES };
  try {
    await graphqlClient.mutate({
      mutation: SELLER_REQUEST_ITEM_REVIEW_UPLOAD,
      variables: { itemId },
      refetchQueries: [{ query: MY_SELLER_LIST_SELLING_ITEMS, variables: { listSellingItemsArgs } }],
    });
    return true;
  } catch (error) {
    // Only the response may have been lost. The form must know that, too, because it saves drafts automatically.
    const stored = await session.sync();
    if (stored && isNoLongerDraft(stored)) return true;
    sendError(EnumResolverName.sellerRequestItemReview, error);
    showFailurePopup(error, stored ? "판매글을 등록하지 못했습니다." : OUTCOME_UNKNOWN);
    return false;
  }
}

/** Resolves to true if the server accepts the edits. */
async function onCallUpdateSellingItem(draft: Draft & { id: string }): Promise<boolean> {
  if (draft.status === "CANCELED") {
    showMessagePopup(NOT_SAVED, t("deleted_sale_article"));
    return false;
  }
  try {
    await saveDraft(draft);
  } catch (error) {
    if (isRefusal(error)) explainNotEditable();
    else showFailurePopup(error, NOT_SAVED);
    return false;
  }
  void store.dispatch(onUpdateMySellingItemListItem(getMySellingItemArgs({ itemId: draft.id })));
  return true;
}
