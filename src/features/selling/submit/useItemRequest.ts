/*
 * Sends the item of the current session and, only after it has been accepted, reports the event
 * and leaves the form. The draft returned by the request step drives everything that follows:
 * which events are logged, and which item's page opens.
 */
import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { EnumAppsFlyerEventIds } from "@/analytics/attributionEvents";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useAppsFlyerLogEvent } from "@/analytics/useAppsFlyerLogEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumScreenNames } from "@/config/screenNames";
import { currentSession } from "@/features/selling/saving/draftSession";
import { attributionValues, editedEvent, submittedForReviewEvent } from "@/features/selling/submit/events";
import { sendItem } from "@/features/selling/submit/itemRequests";
import { finishWork } from "@/navigation/unfinished/openWork";
import { useCloseScreen } from "@/navigation/unfinished/useCloseScreen";
import type { ProductDetailParams } from "@/routes/screenParams";
import { needUpdateMyPageCountVar } from "@/state/messages/notifications";
import { type Draft, isNoLongerDraft } from "@/state/selling/draft";
import { loadingOff, loadingOn } from "@/state/user/session";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Returns the action of the check list's "확인": sends the item, then replaces the form with the item's page. */
export function useItemRequest() {
  const navigation = useNavigation();
  const { key: routeKey } = useRoute();
  const closeForm = useCloseScreen();
  const logEvent = useLogEvent();
  const logAttribution = useAppsFlyerLogEvent();

  function logPublished(draft: Draft) {
    logAttribution(EnumAppsFlyerEventIds.CompletePublishItem, attributionValues(draft));
    logEvent({ event_id: EnumBrazeEventIds.sell_item_upload_complete, type: "direct", item: { ...draft } });
    logEvent(submittedForReviewEvent(draft));
  }

  const [confirm] = useSendOnce(async () => {
    const session = currentSession();
    if (!session) return;
    loadingOn();
    // The loading state ends even if sending rejects. An undefined draft means that the seller has
    // already been shown an error, so the form simply stays open.
    const draft = await sendItem(session).finally(loadingOff);
    if (!draft) return;

    needUpdateMyPageCountVar(true);
    // This draft is the item as it was before the request. A newly submitted item therefore still
    // counts as a draft here, although it is on sale by now, and goes to logPublished.
    if (isNoLongerDraft(draft)) logEvent(editedEvent(draft));
    else logPublished(draft);
    const params: ProductDetailParams = { id: draft.id, previousScreen: EnumScreenNames.ScreenItemDraft };
    finishWork({ routeKey });
    // The seller may have moved to another screen while the request ran. The item's page opens
    // only if the form is still in front.
    if (navigation.isFocused()) navigation.dispatch(StackActions.replace(EnumScreenNames.ScreenProductDetail, params));
    else closeForm();
  });

  return confirm;
}
