import { useReactiveVar } from "@apollo/client/react";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import { CANCEL_SELLING_ITEM, SOLD_EXTERNAL_SELLING_ITEM } from "@/api/graphql/documents/sellingItem";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { type ItemDto, ItemDto_Status } from "@/api/protocol/records/item";
import { EnumScreenNames, type ScreenName } from "@/config/screenNames";
import { explainNotEditable } from "@/features/items/menus/explainNotEditable";
import { goBackOrHome } from "@/routes/linkNavigator";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { EnumOperatedLocation, operatedLocationVar } from "@/state/shell/sheets";
import { deleteMySellingItem, onUpdateMySellingItemListItem } from "@/state/slices/tradeHistories";
import { getMySellingItemArgs } from "@/state/slices/tradeHistoryRequests";
import { store } from "@/state/store";
import {
  EnumPopUpModalCategory,
  handleModalVarDismissPop,
  handleModalVarPop,
  type PopModal,
} from "@/ui/popup/confirmPopup";
import { explainFailure } from "@/ui/popup/explainFailure";
import { type EnumSheetViewCategory, type ModalStackAction, modalStack } from "@/ui/popup/modalStack";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Carries out what the seller chose in the item's menu. */
export function useEditItemStatusWithModalStack(item?: ItemDto, previousScreen?: ScreenName) {
  const isFocused = useIsFocused();
  const { action } = useReactiveVar(modalStack);
  const [itemUpdated, setItemUpdated] = useState(false);
  const actions = useSellerActions(item, () => setItemUpdated(true), previousScreen);

  const carryOut = useStableCallback(({ category, value }: ModalStackAction) => {
    const act = actions[category];
    if (!act) return;
    // A link may have opened another item's page while the menu was open.
    if (value === item?.id) act();
    modalStack({ stack: [], action: null });
  });

  useEffect(() => {
    if (isFocused && action) carryOut(action);
  }, [action, isFocused, carryOut]);

  return { itemUpdated };
}

type Actions = { [Category in EnumSheetViewCategory]?: () => void };

function useSellerActions(item: ItemDto | undefined, onUpdated: () => void, previousScreen?: ScreenName): Actions {
  const logEvent = useLogEvent();
  const navigate = useTypeCastedNavigate();
  const leave = useLeave(previousScreen);
  const itemId = item?.id ?? "";

  async function markAsSold() {
    await graphqlClient.mutate({ mutation: SOLD_EXTERNAL_SELLING_ITEM, variables: { itemId } });
    await store.dispatch(onUpdateMySellingItemListItem(getMySellingItemArgs({ itemId })));
    onUpdated();
    handleOpenToastMessage("거래완료로 상태가 변경되었습니다.");
  }

  async function remove() {
    logEvent({ event_id: EnumBrazeEventIds.TapDeleteItemPopupOk });
    await graphqlClient.mutate({ mutation: CANCEL_SELLING_ITEM, variables: { itemId } });
    store.dispatch(deleteMySellingItem({ itemId }));
    onUpdated();
    handleOpenToastMessage("삭제가 완료되었습니다.");
    leave();
  }

  return {
    ItemEditPrice() {
      if (item?.status !== ItemDto_Status.PUBLISHED) return explainNotEditable();
      navigate(EnumScreenNames.ScreenItemDraft, { item: { id: itemId }, newItem: false, isUpdate: true });
    },

    ItemEditState() {
      if (!isAskedForHere()) return;
      logEvent({ event_id: EnumBrazeEventIds.TapChangeToSold });
      confirm({
        title: "상태를 변경하시겠어요?",
        subtitle: "거래 완료로 변경 시\n 판매중으로 되돌릴 수 없습니다.",
        onClick: () => markAsSold().catch(refused(EnumResolverName.sellerSoldExternalSellingItem)),
      });
    },

    ItemDelete() {
      if (!isAskedForHere()) return;
      logEvent({ event_id: EnumBrazeEventIds.TapDeleteItem });
      confirm({
        title: "판매글을 삭제하시겠어요?",
        subtitle: "삭제된 판매글은\n 복구가 불가능합니다.",
        onClick: () => remove().catch(refused(EnumResolverName.sellerCancelSellingItem)),
      });
    },
  };
}

/** The same menu opens from chats and from the person's own page, which act on it themselves. */
function isAskedForHere(): boolean {
  if (operatedLocationVar() !== EnumOperatedLocation.Detail) return false;
  operatedLocationVar(null);
  return true;
}

type Question = Required<Pick<PopModal, "title" | "subtitle" | "onClick">>;

function confirm({ onClick, ...texts }: Question) {
  handleModalVarPop({
    open: true,
    ...texts,
    confirmButtonText: "확인",
    category: EnumPopUpModalCategory.ConfirmCancel,
    onClick: (reason) => {
      handleModalVarDismissPop();
      onClick(reason);
    },
  });
}

/** The server says why it refused, such as a buyer who is just paying. */
function refused(resolver: EnumResolverName) {
  return (error: unknown) => {
    sendError(resolver, error);
    explainFailure(error, "지금은 수정 또는 삭제가 불가능합니다.");
  };
}

function useLeave(previousScreen?: ScreenName) {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  return () => {
    // Whoever went on while the server was busy stays there.
    if (!navigation.isFocused()) return;
    if (previousScreen === EnumScreenNames.ScreenItemDraft) navigate(EnumScreenNames.StackSell);
    else goBackOrHome(navigation);
  };
}
