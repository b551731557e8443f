import { useQuery } from "@apollo/client/react";
import type { VariablesOf } from "gql.tada";
import { UPDATE_REQUESTED_ITEM_SHIPPING } from "@/api/graphql/documents/consignment";
import { GET_USER_SETTLEMENT } from "@/api/graphql/documents/settlement";
import { changeRequest, showFailure } from "@/features/consignment/service/requests";
import { updateOneOfRequestedItemList } from "@/features/consignment/service/useRequestedItems";
import { useReturnToHistory } from "@/features/consignment/service/useReturnToHistory";
import { useSendOnce } from "@/ui/timing/sendOnce";

type Shipment = Omit<
  VariablesOf<typeof UPDATE_REQUESTED_ITEM_SHIPPING>["userUpdateRequestedItemShippingInput"],
  "settlementMethodIdByPd"
>;

/** Tells the operator how an item comes, and to which account its price is to go; then leads back to the history. */
export function useRegisterShipping() {
  const { data, error: settlementError } = useQuery(GET_USER_SETTLEMENT, { fetchPolicy: "no-cache" });
  const returnToHistory = useReturnToHistory();

  const [register, isSending] = useSendOnce(async (shipment: Shipment) => {
    const settlementMethodIdByPd = data?.userListSettlementMethods.find(({ isDefault }) => isDefault)?.id ?? "";
    try {
      const answer = await changeRequest(UPDATE_REQUESTED_ITEM_SHIPPING, {
        userUpdateRequestedItemShippingInput: { ...shipment, settlementMethodIdByPd },
      });
      updateOneOfRequestedItemList(answer?.userUpdateRequestedItemShipping);
      returnToHistory();
    } catch (error) {
      showFailure(error);
    }
  });

  return { register, isSending, settlementError };
}
