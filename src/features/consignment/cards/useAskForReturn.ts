/*
 * Starts the return of an item by preparing the address form. The returned function puts the item
 * and the kind of address into atoms and then opens the form; sending the request is left to the
 * code that reads ReturnItemInfoAtom.
 */
import { useSetAtom } from "jotai";
import { PbRequestedItemStatusEnum } from "@/api/graphql/consignmentEnums";
import { IsReturnAddressAtom, ReturnItemInfoAtom } from "@/features/addresses/returnRequest";
import { isCanceledByDeadline } from "@/features/consignment/rules/facts";
import type { RequestedItem, RequestProps } from "@/features/consignment/service/requestedItem";
import { findDecided } from "@/features/consignment/service/useRequestedItems";
import { handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

export const RETURN_QUESTION = {
  title: "상품을 반송 받으시겠습니까?",
  text: "맡겨주신 상품을 회원님의 반송 주소로\n택배 발송해드립니다.",
  yes: "반송받기",
};

/**
 * A missed deadline also leaves a request Canceled, so the status alone doesn't prove that a
 * return request has arrived.
 */
const isSentBack = (request: RequestedItem) =>
  request.status === PbRequestedItemStatusEnum.Canceled && !isCanceledByDeadline(request);

/** Returns a function that opens the address form, which requests the item's return to the entered address. */
export function useAskForReturn({ commissionItem: { id, inspectionId }, refresh }: RequestProps) {
  const setIsReturnAddress = useSetAtom(IsReturnAddressAtom);
  const setItemToReturn = useSetAtom(ReturnItemInfoAtom);

  return () => {
    // Both atoms are set before the form opens, so it doesn't start with the item of an earlier
    // request.
    setIsReturnAddress(true);
    setItemToReturn({
      requestedItemId: id,
      inspectionId: inspectionId ?? "",
      refresh,
      findReturned: () => findDecided(id, isSentBack),
    });
    handleOpenBottomModal("AddressAdd");
  };
}
