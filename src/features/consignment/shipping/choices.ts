import { makeVar } from "@apollo/client/cache";
import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { userShippingAddressVar } from "@/state/user/session";

interface ShippingChoices {
  returningAddressId?: string;
  defaultPickUpAddressId?: string;
}

/** The selections for the shipment forms, by request id. They are made on separate sheets and screens. */
const requestedItemInfoVar = makeVar<Readonly<Record<string, ShippingChoices>>>({});

/** The request whose form is open, also while a selection screen is open over it. */
export const requestedItemIdVar = makeVar("");

/** Whether pickup by VESK's staff is offered. */
export const requestedItemVeskmileVar = makeVar(false);

function saveChoice(choice: ShippingChoices) {
  const id = requestedItemIdVar();
  const all = requestedItemInfoVar();
  requestedItemInfoVar({ ...all, [id]: { ...all[id], ...choice } });
}

export const updateReturningAddress = (returningAddressId: string) => saveChoice({ returningAddressId });
export const updatePickUpAddress = (defaultPickUpAddressId: string) => saveChoice({ defaultPickUpAddressId });

function clearRequestedItemInfo(requestedItemId: string) {
  const { [requestedItemId]: _, ...others } = requestedItemInfoVar();
  requestedItemInfoVar(others);
}

/**
 * The selections of one form, cleared when it closes. Ignores a selected address that was deleted from the address
 * book. The return address falls back to the default address.
 */
export function useShippingChoices(requestedItemId: string) {
  const { returningAddressId, defaultPickUpAddressId } = useReactiveVar(requestedItemInfoVar)[requestedItemId] ?? {};
  const addresses = useReactiveVar(userShippingAddressVar);
  useFocusEffect(
    useCallback(() => {
      requestedItemIdVar(requestedItemId);
    }, [requestedItemId]),
  );
  useEffect(() => () => clearRequestedItemInfo(requestedItemId), [requestedItemId]);

  return {
    pickupAddress: addresses.find(({ id }) => id === defaultPickUpAddressId),
    returnAddress:
      addresses.find(({ id }) => id === returningAddressId) ?? addresses.find(({ isDefault }) => isDefault),
  };
}
