import { useStore } from "jotai";
import { atom } from "jotai/vanilla";
import { useEffect, useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { RETURN_REQUEST_ITEM } from "@/api/graphql/documents/returnRequest";
import { sendError } from "@/api/graphql/errorReports";
import { sendOrFind } from "@/api/outcome";
import type { AddressValues } from "@/features/addresses/form/addressValues";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";

interface ReturnItemInfo {
  requestedItemId?: string;
  inspectionId?: string;
  /** Reloads the list that contains the item. */
  refresh?: () => void;
  /** Resolves to the item if it is already being returned, because an earlier response was lost. */
  findReturned?: () => Promise<object | undefined>;
}

/** Set it to true before opening "AddressAdd" to return a consigned item. The sheet then does not save the address. */
export const IsReturnAddressAtom = atom(false);
export const ReturnItemInfoAtom = atom<ReturnItemInfo>({});

/** Returns the item to return, or undefined if the sheet was opened for a new address. Clears it on unmount. */
export function useItemToReturn() {
  const store = useStore();
  const [item] = useState(() => (store.get(IsReturnAddressAtom) ? store.get(ReturnItemInfoAtom) : undefined));
  useEffect(
    () => () => {
      store.set(IsReturnAddressAtom, false);
      store.set(ReturnItemInfoAtom, {});
    },
    [store],
  );
  return item;
}

export async function requestReturn(
  { requestedItemId = "", inspectionId = "", refresh, findReturned }: ReturnItemInfo,
  returningAddress: AddressValues,
  { isDefault }: { isDefault: boolean },
) {
  try {
    await sendOrFind<object>(
      () =>
        graphqlClient.mutate({
          mutation: RETURN_REQUEST_ITEM,
          variables: { userReturnedRequestedItemInput: { requestedItemId, inspectionId, isDefault, returningAddress } },
          context: { serviceName: "pb" },
          fetchPolicy: "no-cache",
        }),
      async () => findReturned?.(),
    );
    return true;
  } catch (error) {
    sendError("userGetReturnedRequestedItem", error);
    showFailureToast(error, "반송을 신청하지 못했습니다. 잠시 후 다시 시도해 주세요.");
    return false;
  } finally {
    refresh?.();
  }
}
