import { useSetAtom } from "jotai";
import { useEffect, useLayoutEffect, useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { GET_MAIN_DESIGNERS } from "@/api/graphql/documents/designer";
import { ITEM_CATEGORY_INPUT_HELP } from "@/api/graphql/documents/itemDraft";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { useNetworkAwareQuery } from "@/api/graphql/useNetworkAwareQuery";
import { refreshDrafts } from "@/features/selling/drafts/draftList";
import { handleClearCommissionResult, upsertItemCommission } from "@/features/selling/estimate/commission";
import {
  handleCleanEssentialError,
  handleUpdateEssentialError,
  handleUpdateItemCategoryInputHelpResult,
  hasEverFocusedDirectInputVar,
  itemCategoryInputHelpResultVar,
  visibleSelectBoxColorModalVar,
} from "@/features/selling/form/formState";
import { useNoticeDirectTradingInput } from "@/features/selling/form/useNoticeDirectTradingInput";
import { handleClearUploadItemModal, handleUpdateUploadItemModal } from "@/features/selling/name/pickerState";
import { readDraft } from "@/features/selling/saving/draftRequests";
import { currentSession, openDraft } from "@/features/selling/saving/draftSession";
import { filledFields } from "@/features/selling/submit/checks";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { onKeyboard } from "@/platform/keyboard";
import { loadingOff, userVar } from "@/state/person/session";
import { isFrozen, isLoaded, uploadSellingItemVar, useDraft } from "@/state/selling/draft";
import { sellMainTabAtom } from "@/state/shell/sellTab";
import { watchVar } from "@/state/watchVar";
import { EnumPopUpModalCategory, handleModalVarDismissPop, handleModalVarPop } from "@/ui/popup/confirmPopup";

export function useGetMainDesigner() {
  const mainDesigner = useNetworkAwareQuery(GET_MAIN_DESIGNERS).data?.userListMainDesigners;
  useEffect(() => {
    if (mainDesigner?.length) handleUpdateUploadItemModal({ mainDesigner });
  }, [mainDesigner]);
}

/** A submit may have fixed the fee for a price that the seller then did not confirm. */
function restoreCommission(itemId: string) {
  readDraft(itemId).then(upsertItemCommission, () => undefined);
}

function resetForm() {
  handleClearUploadItemModal();
  handleCleanEssentialError();
  handleClearCommissionResult();
  hasEverFocusedDirectInputVar(false);
  visibleSelectBoxColorModalVar(false);
  loadingOff();
}

/** Loads the draft and saves it while the page is open, and tidies up after it. Gives the item's id. */
export function useGetInitItemDraft(item?: { id: string }) {
  const [itemId] = useState(() => item?.id ?? uploadSellingItemVar()?.id ?? "");

  useLayoutEffect(() => {
    const { session, resume, close } = openDraft(itemId);
    // The draft is cleared under an open page when another item's page, which lay over it, is left.
    const stopWatching = watchVar(uploadSellingItemVar, () => {
      if (!uploadSellingItemVar() && userVar()?.id) resume();
    });
    return () => {
      stopWatching();
      if (isFrozen(uploadSellingItemVar() ?? {})) restoreCommission(itemId);
      // The list beneath has asked already, and may not see the last changes.
      else if (session.isBehind()) void session.flush().then(refreshDrafts);
      close();
      resetForm();
    };
  }, [itemId]);

  return itemId;
}

/** Changes to an item on sale are lost with the page, unless the seller has confirmed them. A draft saves itself. */
export function useQuestionBeforeLosingEdits(itemId: string) {
  const [isOpen, setOpen] = useState(false);
  // While another item's page lies over this one, the draft is that item's and says nothing about these changes.
  const hasEdits = useDraft((draft) =>
    draft.id === itemId && isLoaded(draft) ? currentSession()?.autosave.hasUnconfirmedEdits() : undefined,
  );
  if (hasEdits !== undefined && hasEdits !== isOpen) setOpen(hasEdits);
  useUnfinishedWork({ isOpen, askToLeave });
}

function askToLeave(leave: () => void) {
  handleModalVarPop({
    open: true,
    category: EnumPopUpModalCategory.ConfirmCancel,
    title: "상품 수정을 취소하시겠습니까?",
    subtitle: "취소 시 변경한 내용이 저장되지 않습니다.",
    confirmButtonText: "수정 취소",
    cancelButtonText: "계속 수정",
    onClick() {
      handleModalVarDismissPop();
      leave();
    },
  });
}

/** Once there is something to come back to, the sell tab awaits the seller with its drafts. */
export function useUpdateItemDraft() {
  const setSellTab = useSetAtom(sellMainTabAtom);
  const isListed = useDraft(({ thumbnailImage, name }) => Boolean(thumbnailImage || name));
  useEffect(() => {
    if (isListed) setSellTab("draft");
  }, [isListed, setSellTab]);
}

function unmarkFilledFields() {
  const { isRequired } = itemCategoryInputHelpResultVar();
  for (const field of filledFields(uploadSellingItemVar() ?? {}, isRequired)) handleUpdateEssentialError(field, false);
}

/** Follows the category's wishes for the sub-name, and takes the mark off each field that gets filled. */
export function useSetEssentialErrorMessage() {
  const categoryId = useDraft(({ category }) => category?.id);

  useEffect(() => {
    let isCurrent = true;
    graphqlClient
      .query({ query: ITEM_CATEGORY_INPUT_HELP, variables: { itemCategoryInputHelpArgs: { categoryId } } })
      .then(
        ({ data }) => isCurrent && handleUpdateItemCategoryInputHelpResult(data?.itemCategoryInputHelp ?? {}),
        (error) => sendError(EnumResolverName.itemCategoryInputHelp, error),
      );
    return () => {
      isCurrent = false;
    };
  }, [categoryId]);

  useEffect(() => watchVar(uploadSellingItemVar, unmarkFilledFields), []);
  useEffect(() => watchVar(itemCategoryInputHelpResultVar, unmarkFilledFields), []);
}

export function useItemDraftKeyboardEvent() {
  const remind = useNoticeDirectTradingInput();
  useEffect(() => onKeyboard("didHide", remind), [remind]);
}
