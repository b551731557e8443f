import { useReactiveVar } from "@apollo/client/react";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import { CANCEL_SELLING_ITEM, SOLD_EXTERNAL_SELLING_ITEM } from "@/api/graphql/documents/sellingItem";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { isOutcomeUnknown, sendOrFind } from "@/api/outcome";
import { type ItemDto, ItemDto_Status } from "@/api/protocol/records/item";
import { EnumScreenNames, type ScreenName } from "@/config/screenNames";
import { explainNotEditable } from "@/features/items/menus/explainNotEditable";
import { loadDetail } from "@/features/product/productRequests";
import { goBackOrHome } from "@/routes/linkNavigator";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { EnumOperatedLocation, operatedLocationVar } from "@/state/shell/sheets";
import { deleteMySellingItem, onUpdateMySellingItemListItem } from "@/state/slices/tradeHistories";
import { getMySellingItemArgs } from "@/state/slices/tradeHistoryRequests";
import { store } from "@/state/store";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { type EnumSheetViewCategory, type ModalStackAction, modalStack } from "@/ui/overlay/modalStack/modalStack";
import { ask } from "@/ui/overlay/popup/ask";
import { OUTCOME_UNKNOWN, showFailurePopup } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/**
 * Runs the action that the seller has selected in the item's menu. `itemUpdated` increases after each request, also after
 * a failed one, because the page may be out of date then.
 */
export function useEditItemStatusWithModalStack(item?: ItemDto, previousScreen?: ScreenName) {
  const isFocused = useIsFocused();
  const { action } = useReactiveVar(modalStack);
  const [itemUpdated, setItemUpdated] = useState(0);
  const actions = useSellerActions(item, () => setItemUpdated((count) => count + 1), previousScreen);

  const runAction = useStableCallback(({ category, value }: ModalStackAction) => {
    const act = actions[category];
    if (!act) return;
    // A link may have changed the page to another item while the menu was open.
    if (value === item?.id) act();
    modalStack({ stack: [], action: null });
  });

  useEffect(() => {
    if (isFocused && action) runAction(action);
  }, [action, isFocused, runAction]);

  return { itemUpdated };
}

type Actions = { [Category in EnumSheetViewCategory]?: () => unknown };

function useSellerActions(item: ItemDto | undefined, onUpdated: () => void, previousScreen?: ScreenName): Actions {
  const logEvent = useLogEvent();
  const navigate = useTypeCastedNavigate();
  const leavePage = useLeavePage(previousScreen);
  const watchScreen = useWatchScreen();
  const itemId = item?.id ?? "";

  async function markAsSold() {
    await sendOrFind<object>(
      () => graphqlClient.mutate({ mutation: SOLD_EXTERNAL_SELLING_ITEM, variables: { itemId } }),
      () => findItem(itemId, ItemDto_Status.SOLD_EXTERNAL),
    );
    await store.dispatch(onUpdateMySellingItemListItem(getMySellingItemArgs({ itemId })));
    handleOpenToastMessage("거래완료로 상태가 변경되었습니다.");
  }

  async function remove() {
    const isStillInFront = watchScreen();
    logEvent({ event_id: EnumBrazeEventIds.TapDeleteItemPopupOk });
    await sendOrFind<object>(
      () => graphqlClient.mutate({ mutation: CANCEL_SELLING_ITEM, variables: { itemId } }),
      () => findItem(itemId, ItemDto_Status.CANCELED),
    );
    store.dispatch(deleteMySellingItem({ itemId }));
    handleOpenToastMessage("삭제가 완료되었습니다.");
    if (isStillInFront()) leavePage();
  }

  return {
    ItemEditPrice() {
      if (item?.status !== ItemDto_Status.PUBLISHED) return explainNotEditable();
      navigate(EnumScreenNames.ScreenItemDraft, { item: { id: itemId }, newItem: false, isUpdate: true });
    },

    async ItemEditState() {
      if (!isMenuOfThisPage()) return;
      logEvent({ event_id: EnumBrazeEventIds.TapChangeToSold });
      const question = {
        title: "상태를 변경하시겠어요?",
        text: "거래 완료로 변경 시\n 판매중으로 되돌릴 수 없습니다.",
      };
      if (await ask(question, "confirm"))
        await markAsSold().catch(createErrorHandler(EnumResolverName.sellerSoldExternalSellingItem)).finally(onUpdated);
    },

    async ItemDelete() {
      if (!isMenuOfThisPage()) return;
      logEvent({ event_id: EnumBrazeEventIds.TapDeleteItem });
      const question = { title: "판매글을 삭제하시겠어요?", text: "삭제된 판매글은\n 복구가 불가능합니다." };
      if (await ask(question, "confirm"))
        await remove().catch(createErrorHandler(EnumResolverName.sellerCancelSellingItem)).finally(onUpdated);
    },
  };
}

/** Returns the item if an earlier request has given it this status, although its response was lost. */
async function findItem(itemId: string, status: ItemDto_Status) {
  const item = (await loadDetail(itemId))?.item;
  return item?.status === status ? item : undefined;
}

/** Whether the menu was opened on an item's page. */
function isMenuOfThisPage(): boolean {
  if (operatedLocationVar() !== EnumOperatedLocation.Detail) return false;
  operatedLocationVar(null);
  return true;
}

/** The server's message explains a refusal, for example that a buyer is currently paying. */
function createErrorHandler(resolver: EnumResolverName) {
  return (error: unknown) => {
    sendError(resolver, error);
    showFailurePopup(error, isOutcomeUnknown(error) ? OUTCOME_UNKNOWN : "지금은 수정 또는 삭제가 불가능합니다.");
  };
}

function useLeavePage(previousScreen?: ScreenName) {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  return () => {
    if (previousScreen === EnumScreenNames.ScreenItemDraft) navigate(EnumScreenNames.StackSell);
    else goBackOrHome(navigation);
  };
}
