import { useNavigation } from "@react-navigation/native";
import type { RefObject } from "react";
import type { ScrollView } from "react-native";
import { useLogEvent } from "@/analytics/useLogEvent";
import { commissionInputOf, estimateSettlement, upsertItemCommission } from "@/features/selling/estimate/commission";
import { handleUpdateEssentialError, itemCategoryInputHelpResultVar } from "@/features/selling/form/formState";
import { PLACE_MISSING, readDraft, UnknownItem } from "@/features/selling/saving/draftRequests";
import { currentSession, type DraftSession } from "@/features/selling/saving/draftSession";
import { lacksMeetingPlace, missingFields } from "@/features/selling/submit/checks";
import { completedEvent } from "@/features/selling/submit/events";
import { useItemRequest } from "@/features/selling/submit/useItemRequest";
import { hideKeyboard } from "@/platform/keyboard";
import { loadingOff, loadingOn } from "@/state/person/session";
import { type Draft, isLoaded, uploadSellingItemVar } from "@/state/selling/draft";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/popup/bottomModal";
import { toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage, sayFailed } from "@/ui/popup/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

const LAYOUT_MS = 100;

const shownDraft = () => uploadSellingItemVar() ?? {};

/** The page's fields with the photographs that the server holds. Nothing while the server cannot be reached. */
async function readForCheck({ photos, autosave }: DraftSession, itemId: string): Promise<Draft | undefined> {
  await Promise.all([photos.flush(), isLoaded(shownDraft()) || autosave.flush()]);
  const stored = await readDraft(itemId).catch(async (error) => {
    // After the session's end, the shop answers as to a visitor, who sees no drafts. A request for members tells.
    if (error instanceof UnknownItem) await upsertItemCommission(shownDraft());
  });
  if (!stored || !isLoaded(shownDraft())) return undefined;
  return { ...shownDraft(), thumbnailImage: stored.thumbnailImage, extraImages: stored.extraImages };
}

/** "등록하기": checks the draft, has its fee fixed, and opens the check list. */
export function useSubmit(scrollRef: RefObject<ScrollView | null>) {
  const navigation = useNavigation();
  const logEvent = useLogEvent();
  const confirm = useItemRequest();

  /** Shows the seller what is missing. Whether nothing is. */
  function passes(draft: Draft): boolean {
    const missing = missingFields(draft, itemCategoryInputHelpResultVar().isRequired);
    for (const field of missing) handleUpdateEssentialError(field, true);
    if (lacksMeetingPlace(draft)) {
      // The notes under missing fields make the page longer.
      setTimeout(() => scrollRef.current?.scrollToEnd(), LAYOUT_MS);
      handleOpenToastMessage(PLACE_MISSING);
      return false;
    }
    if (missing.length > 0) scrollRef.current?.scrollTo({ y: 0 });
    return missing.length === 0;
  }

  async function submit(session: DraftSession, itemId: string) {
    const draft = await readForCheck(session, itemId);
    if (!navigation.isFocused() || !passes(draft ?? shownDraft())) return;
    if (!draft) return toastFailure(undefined);
    if (!(await upsertItemCommission(draft))) return sayFailed();
    await estimateSettlement(commissionInputOf(draft));
    if (!navigation.isFocused()) return;
    // The seller went on typing meanwhile: neither the check nor the fee is about what the page shows now.
    if (shownDraft().price !== draft.price) return submit(session, itemId);
    logEvent(completedEvent(draft));
    handleOpenBottomModal(EnumBottomModalCategory.ItemDraftCheckList, confirm);
  }

  return useSendOnce(async () => {
    const session = currentSession();
    const { id } = shownDraft();
    if (!session || !id) return;
    hideKeyboard();
    if (!session.photos.isUploading()) return submit(session, id);
    loadingOn();
    await submit(session, id).finally(loadingOff);
  });
}
