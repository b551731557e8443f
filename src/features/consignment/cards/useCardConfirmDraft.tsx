/*
 * Supplies the seller's two answers to an estimate: have the item returned, or agree to the sale.
 * Each asks for confirmation first. A return continues in the address form, while an agreement is
 * sent from here and its result is written to the list.
 */
import { PbRequestedItemStatusEnum } from "@/api/graphql/consignmentEnums";
import { REQUEST_FIRST_SETTLEMENT } from "@/api/graphql/documents/consignment";
import { sendOrFind } from "@/api/outcome";
import { PopupHint } from "@/features/consignment/cards/blocks";
import { RETURN_QUESTION, useAskForReturn } from "@/features/consignment/cards/useAskForReturn";
import type { RequestProps } from "@/features/consignment/service/requestedItem";
import { changeRequest, showFailure } from "@/features/consignment/service/requests";
import { findDecided, updateOneOfRequestedItemList } from "@/features/consignment/service/useRequestedItems";
import { ask } from "@/ui/overlay/popup/ask";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { useSendOnce } from "@/ui/timing/sendOnce";

async function agreeToSale(requestedItemId: string) {
  const answer = await changeRequest(REQUEST_FIRST_SETTLEMENT, { requestedItemId });
  return answer?.userRequestFirstSettlement;
}

export function useCardConfirmDraft(props: RequestProps) {
  const { commissionItem, refresh } = props;
  const askForReturn = useAskForReturn(props);

  const [sell] = useSendOnce(async () => {
    try {
      // If the answer to the mutation is lost, the request is looked up instead. The status
      // HalfSettle shows that the agreement did arrive, so the seller sees no failure message.
      const agreed = await sendOrFind(
        () => agreeToSale(commissionItem.id),
        () => findDecided(commissionItem.id, ({ status }) => status === PbRequestedItemStatusEnum.HalfSettle),
      );
      updateOneOfRequestedItemList(agreed);
    } catch (error) {
      showFailure(error);
    }
    // Runs after a failure too, because the caught error doesn't leave the function.
    refresh();
  });

  return {
    async askToReturn() {
      if (await ask(RETURN_QUESTION)) askForReturn();
    },

    askToSell: () =>
      openPopup({
        open: true,
        category: EnumPopupCategory.ContentAndCancel,
        title: "판매를 진행합니다.",
        subTitle: "위탁을 통한 판매가 진행됩니다.",
        content: <PopupHint text={"판매 기간은 3개월이며, 기간 만료 전\n상품 반환 요청시 위약금이 발생합니다."} />,
        action() {
          // As in useBuyout, the popup is closed before sending, so that a later popup stays open.
          closePopup();
          return sell();
        },
      }),
  };
}
