import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { deleteDrafts, draftListVar, refreshDrafts } from "@/features/selling/drafts/draftList";
import { loadingOff, loadingOn, userVar } from "@/state/user/session";
import { useVarSelector } from "@/state/watchVar";
import { toggled } from "@/ui/list/arrays";
import { EnumSheetViewCategory, pushOntoModalStack } from "@/ui/overlay/modalStack/modalStack";
import { useSheetAnswer } from "@/ui/overlay/modalStack/useSheetAnswer";
import { type ClosePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { sendOnce } from "@/ui/timing/sendOnce";

const { ItemsDelete, AllItemsDelete } = EnumSheetViewCategory;

const SELECTED_DRAFTS = { question: "임시 저장글을 삭제하시겠어요?", done: "임시 저장글이 삭제되었습니다." };
const ALL_DRAFTS = { question: "임시 저장글을 모두 삭제하시겠어요?", done: "임시 저장글이 모두 삭제되었습니다." };
const FAILED = "삭제하지 못한 임시 저장글이 있습니다. 다시 시도해주세요.";

export type Drafts = ReturnType<typeof useDraftTab>;

/** State of the drafts and their deletion, shared by the sell tab's header and its second page. */
export function useDraftTab() {
  const userId = useVarSelector(userVar, (user) => user?.id);
  /** Undefined unless the seller is selecting drafts to delete. */
  const [selectedIds, setSelectedIds] = useState<string[]>();
  const stopDeleting = () => setSelectedIds(undefined);

  const rows = useFetchDraftItems(userId);
  if (!userId && selectedIds) stopDeleting();

  function askToDelete(ids: string[], { question, done }: typeof ALL_DRAFTS) {
    openPopup({
      open: true,
      category: EnumPopupCategory.Cancel,
      title: question,
      subTitle: "삭제된 글은 복구가 불가능합니다.",
      okText: "삭제",
      action: sendOnce(async (close: ClosePopup) => {
        loadingOn();
        const areAllDeleted = await deleteDrafts(ids).finally(loadingOff);
        close();
        stopDeleting();
        handleOpenToastMessage(areAllDeleted ? done : FAILED);
      }),
    });
  }

  useSheetAnswer(ItemsDelete, ({ category }) => {
    if (category === ItemsDelete) setSelectedIds([]);
    if (category === AllItemsDelete)
      askToDelete(
        rows.map(({ id }) => id),
        ALL_DRAFTS,
      );
  });

  return {
    rows,
    isSignedIn: Boolean(userId),
    selectedIds,
    canOpenMenu: rows.length > 0 && !selectedIds,
    openMenu: () => pushOntoModalStack({ category: ItemsDelete }),
    toggle: (id: string) => setSelectedIds((ids) => ids && toggled(ids, id)),
    deleteSelected() {
      if (selectedIds?.length) askToDelete(selectedIds, SELECTED_DRAFTS);
    },
    stopDeleting,
  };
}

/** Returns the drafts, and fetches them again whenever the tab gets the focus. */
function useFetchDraftItems(userId: string | undefined) {
  useFocusEffect(
    useCallback(() => {
      if (userId) void refreshDrafts();
    }, [userId]),
  );
  return useReactiveVar(draftListVar);
}
