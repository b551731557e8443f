import { useNavigation } from "@react-navigation/native";
import type { RefObject } from "react";
import type { ScrollView } from "react-native";
import { useLogEvent } from "@/analytics/useLogEvent";
import { commissionInputOf, estimateSettlement, upsertItemCommission } from "@/features/selling/estimate/commission";
import { handleUpdateEssentialError, itemCategoryInputHelpResultVar } from "@/features/selling/form/formState";
import { PLACE_MISSING, UnknownItem } from "@/features/selling/saving/draftRequests";
import { currentSession, type DraftSession } from "@/features/selling/saving/draftSession";
import { lacksMeetingPlace, missingFields } from "@/features/selling/submit/checks";
import { completedEvent } from "@/features/selling/submit/events";
import { useItemRequest } from "@/features/selling/submit/useItemRequest";
import { hideKeyboard } from "@/platform/keyboard";
import { doNothing } from "@/state/doNothing";
import { type Draft, isLoaded, uploadSellingItemVar } from "@/state/selling/draft";
import { loadingOff, loadingOn } from "@/state/user/session";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage, showRequestFailedToast } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

const LAYOUT_DELAY_MS = 100;

const shownDraft = () => uploadSellingItemVar() ?? {};

/** Returns the draft with the photos that are stored on the server. Undefined if the draft cannot be loaded. */
async function readForCheck({ photos, autosave }: DraftSession): Promise<Draft | undefined> {
  await Promise.all([photos.flush(), isLoaded(shownDraft()) || autosave.flush()]);
  const stored = await photos.read().catch(async (error) => {
    // After the session has expired, the server treats the user as a visitor and finds no draft. This request requires
    // sign-in, so its error reveals the expired session.
    if (error instanceof UnknownItem) await upsertItemCommission(shownDraft());
  });
  if (!stored || !isLoaded(shownDraft())) return undefined;
  autosave.mergeIfOnSale(stored);
  return { ...shownDraft(), thumbnailImage: stored.thumbnailImage, extraImages: stored.extraImages };
}

/** Returns the action of "등록하기": validates the draft, sets the item's fee, and opens the check list. */
export function useSubmit(scrollRef: RefObject<ScrollView | null>) {
  const navigation = useNavigation();
  const logEvent = useLogEvent();
  const confirm = useItemRequest();
  const watchScreen = useWatchScreen();

  /** Marks the missing fields. Returns true if there are none. */
  function validate(draft: Draft): boolean {
    const missing = missingFields(draft, itemCategoryInputHelpResultVar().isRequired);
    for (const field of missing) handleUpdateEssentialError(field, true);
    if (lacksMeetingPlace(draft)) {
      // Wait for the layout, because the error texts make the page longer.
      setTimeout(() => scrollRef.current?.scrollToEnd(), LAYOUT_DELAY_MS);
      handleOpenToastMessage(PLACE_MISSING);
      return false;
    }
    if (missing.length > 0) scrollRef.current?.scrollTo({ y: 0 });
    return missing.length === 0;
  }

  async function submit(session: DraftSession, isStillInFront = watchScreen()): Promise<void> {
    const draft = await readForCheck(session);
    if (!navigation.isFocused() || !validate(draft ?? shownDraft())) return;
    if (!draft) return showFailureToast(undefined);
    if (!(await upsertItemCommission(draft))) return showRequestFailedToast();
    await estimateSettlement(commissionInputOf(draft)).catch(doNothing);
    // The seller may be changing the item again, for example in the sheet of the conditions.
    if (!isStillInFront()) return;
    // If the seller has changed the price during the requests, validate the draft and set the fee again.
    if (shownDraft().price !== draft.price) return submit(session, isStillInFront);
    logEvent(completedEvent(draft));
    handleOpenBottomModal(EnumBottomModalCategory.ItemDraftCheckList, confirm);
  }

  return useSendOnce(async () => {
    const session = currentSession();
    if (!session) return;
    hideKeyboard();
    if (!session.photos.isUploading()) return submit(session);
    loadingOn();
    await submit(session).finally(loadingOff);
  });
}
