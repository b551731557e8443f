/*
 * Decides what the buyout button does and carries out the buyout. Whenever the screen gets focus,
 * the seller's payout accounts are queried, and the result picks one of two popups: one leads to
 * the account screen, the other confirms the sale. Confirming sends the mutation through
 * sendOrFind; then the list is updated or a failure toast appears, and the card is refreshed.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { useCallback, useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { PbRequestedItemBuyoutStatusEnum } from "@/api/graphql/consignmentEnums";
import { CONFIRM_BUYOUT } from "@/api/graphql/documents/consignment";
import { USER_LIST_SETTLEMENT_METHODS } from "@/api/graphql/documents/settlement";
import { sendOrFind } from "@/api/outcome";
import { loadUntilDone } from "@/api/recovery";
import { PopupHint } from "@/features/consignment/cards/blocks";
import { isBoughtOut } from "@/features/consignment/rules/facts";
import type { RequestedItem, RequestProps } from "@/features/consignment/service/requestedItem";
import { changeRequest } from "@/features/consignment/service/requests";
import { findDecided, updateOneOfRequestedItemList } from "@/features/consignment/service/useRequestedItems";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Fetches again on every focus, because the seller may have left the screen to register an account. */
function useLacksPayoutAccount(): boolean {
  // Until the first answer arrives, the seller counts as having an account, and the button offers
  // the sale.
  const [lacksAccount, setLacksAccount] = useState(false);
  useFocusEffect(
    useCallback(
      () =>
        loadUntilDone(async () => {
          // A cached empty list would still ask for an account after the seller has just
          // registered one.
          const request = { query: USER_LIST_SETTLEMENT_METHODS, fetchPolicy: "network-only" } as const;
          const { data } = await graphqlClient.query(request);
          // Without data this compares undefined with 0, which gives false: just a list that has
          // arrived and is empty counts as a missing account.
          setLacksAccount(data?.userListSettlementMethods.length === 0);
        }),
      [],
    ),
  );
  return lacksAccount;
}

async function confirmBuyout(requestedItemId: string): Promise<Partial<RequestedItem>> {
  const answer = await changeRequest(CONFIRM_BUYOUT, { userConfirmBuyoutInput: { requestedItemId } });
  // The status stands after the spread, so it holds even if the answer lacks the field or carries
  // another value.
  return { ...answer?.userConfirmBuyout, buyoutStatus: PbRequestedItemBuyoutStatusEnum.Confirmed };
}

/** Returns the action of the buyout button: registers a missing bank account, or confirms the buyout. */
export function useBuyout({ commissionItem, refresh }: RequestProps) {
  const { buyoutConfirmPopupContents } = useAtomValue(serverlessServiceControllerAtom);
  const lacksAccount = useLacksPayoutAccount();
  const navigate = useTypeCastedNavigate();

  const [sell] = useSendOnce(async () => {
    // The failure handler is the second argument of then, so it handles errors from sending or
    // finding, but not one thrown by the list update. After a handled failure, refresh still runs.
    await sendOrFind(
      () => confirmBuyout(commissionItem.id),
      () => findDecided(commissionItem.id, isBoughtOut),
    ).then(updateOneOfRequestedItemList, showFailureToast);
    refresh();
  });

  const askForAccount = () =>
    openPopup({
      open: true,
      category: EnumPopupCategory.ContentAndCancel,
      title: "정산 계좌 등록",
      subTitle: "등록된 정산 계좌가 없습니다.",
      content: <PopupHint text={"나의 베스크 > 사용자 설정 > 정산 계좌에서\n정산 받으실 계좌를 등록해 주세요."} />,
      okText: "계좌 등록",
      action() {
        closePopup();
        navigate("MyAccount");
      },
    });

  const askToSell = () =>
    openPopup({
      open: true,
      category: EnumPopupCategory.ContentAndCancel,
      title: "매입을 진행합니다.",
      subTitle: "베스크 매입으로 판매가 완료됩니다.",
      content: <PopupHint text={buyoutConfirmPopupContents?.desc ?? ""} />,
      action() {
        // Closing comes before sending: closing afterwards could take away a popup that was opened
        // in the meantime.
        closePopup();
        return sell();
      },
    });

  return lacksAccount ? askForAccount : askToSell;
}
