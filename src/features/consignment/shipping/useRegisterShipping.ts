import { useNavigation } from "@react-navigation/native";
import type { VariablesOf } from "gql.tada";
import graphqlClient from "@/api/graphql/client";
import { UPDATE_REQUESTED_ITEM_SHIPPING } from "@/api/graphql/documents/consignment";
import { GET_USER_SETTLEMENT } from "@/api/graphql/documents/settlement";
import { sendOrFind } from "@/api/outcome";
import { changeRequest, showFailure } from "@/features/consignment/service/requests";
import { findRequest, updateOneOfRequestedItemList } from "@/features/consignment/service/useRequestedItems";
import { useReturnToHistory } from "@/features/consignment/service/useReturnToHistory";
import { useCloseScreen } from "@/navigation/unfinished/useCloseScreen";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useIsMounted } from "@/ui/timing/useIsMounted";
import { useStableCallback } from "@/ui/timing/useStableCallback";

type Shipment = Omit<
  VariablesOf<typeof UPDATE_REQUESTED_ITEM_SHIPPING>["userUpdateRequestedItemShippingInput"],
  "settlementMethodIdByPd"
>;

/** Resolves to "" if the seller has no account. Rejects on failure, so that no existing account is left out. */
async function getPayoutAccountId(): Promise<string> {
  const { data } = await graphqlClient.query({ query: GET_USER_SETTLEMENT, fetchPolicy: "no-cache" });
  return data?.userListSettlementMethods.find(({ isDefault }) => isDefault)?.id ?? "";
}

async function sendShipment(shipment: Shipment, settlementMethodIdByPd: string) {
  const userUpdateRequestedItemShippingInput = { ...shipment, settlementMethodIdByPd };
  const answer = await changeRequest(UPDATE_REQUESTED_ITEM_SHIPPING, { userUpdateRequestedItemShippingInput });
  return answer?.userUpdateRequestedItemShipping;
}

/** Resolves to the request if the server has already registered this parcel and only the answer was lost. */
async function findRegistered({ requestedItemId, deliveryCompany, invoiceNumber }: Shipment) {
  const request = await findRequest(requestedItemId);
  const isRegistered = request?.deliveries?.some(
    (parcel) => parcel.company === deliveryCompany && (parcel.invoiceNumber ?? "") === (invoiceNumber ?? ""),
  );
  return isRegistered ? request : undefined;
}

/**
 * Registers the shipment that the form shows with the seller's bank account, then goes back to the list of requests. Sends
 * nothing if the form has changed since the press, because a registered shipment cannot be changed.
 */
export function useRegisterShipping(shipment?: Shipment, onRegistered?: () => void) {
  const navigation = useNavigation();
  const returnToHistory = useReturnToHistory();
  const closeForm = useCloseScreen();
  const isMounted = useIsMounted();

  const isShown = useStableCallback(
    (other: Shipment) => isMounted() && JSON.stringify(other) === JSON.stringify(shipment),
  );

  const [send] = useSendOnce(async (confirmed: Shipment, accountId: string) => {
    const registered = await sendOrFind(
      () => sendShipment(confirmed, accountId),
      () => findRegistered(confirmed),
    );
    updateOneOfRequestedItemList(registered);
    onRegistered?.();
    // A link may have opened another screen during the request.
    if (navigation.isFocused()) returnToHistory();
    else closeForm();
  });

  async function register() {
    if (!shipment) return;
    try {
      const accountId = await getPayoutAccountId();
      if (isShown(shipment)) await send(shipment, accountId);
    } catch (error) {
      showFailure(error);
    }
  }

  return { register };
}
