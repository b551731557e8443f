import { useStore } from "jotai";
import { atom } from "jotai/vanilla";
import { useEffect, useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { RETURN_REQUEST_ITEM } from "@/api/graphql/documents/returnRequest";
import { sendError } from "@/api/graphql/errorReports";
import { sendOrFind } from "@/api/outcome";
import type { AddressValues } from "@/features/addresses/form/addressValues";
import { toastFailure } from "@/ui/popup/explainFailure";

interface ReturnItemInfo {
  requestedItemId?: string;
  inspectionId?: string;
  /** Reloads the list in which the item stands. */
  refresh?: () => void;
  /** Gives the item if it is being sent back already, because only the answer to the request was lost. */
  findReturned?: () => Promise<object | undefined>;
}

/** Set together with opening "AddressAdd": the sheet then saves no address, but has a consigned item sent back to it. */
export const IsReturnAddressAtom = atom(false);
export const ReturnItemInfoAtom = atom<ReturnItemInfo>({});

/** The item for whose return the sheet was opened, if any. The next opening knows nothing of it. */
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
    toastFailure(error, "반송을 신청하지 못했습니다. 잠시 후 다시 시도해 주세요.");
    return false;
  } finally {
    refresh?.();
  }
}
