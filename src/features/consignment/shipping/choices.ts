import { makeVar } from "@apollo/client/cache";
import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import type { Carrier } from "@/features/consignment/service/carriers";
import { userShippingAddressVar } from "@/state/person/session";

interface ShippingChoices {
  carrier?: Carrier;
  returningAddressId?: string;
  defaultPickUpAddressId?: string;
}

/** What has been chosen, on sheets and screens of their own, for the shipments that are being registered. */
const requestedItemInfoVar = makeVar<Readonly<Record<string, ShippingChoices>>>({});

/** The request whose form is in front, or was before the screen on which something is chosen. */
export const requestedItemIdVar = makeVar("");

/** Whether the operator's staff are offered to collect the item. */
export const requestedItemVeskmileVar = makeVar(false);

function choose(choice: ShippingChoices) {
  const id = requestedItemIdVar();
  const all = requestedItemInfoVar();
  requestedItemInfoVar({ ...all, [id]: { ...all[id], ...choice } });
}

export const updateRequestedItemDelivery = (carrier: Carrier) => choose({ carrier });
export const updateReturningAddress = (returningAddressId: string) => choose({ returningAddressId });
export const updatePickUpAddress = (defaultPickUpAddressId: string) => choose({ defaultPickUpAddressId });

function clearRequestedItemInfo(requestedItemId: string) {
  const { [requestedItemId]: _, ...others } = requestedItemInfoVar();
  requestedItemInfoVar(others);
}

/**
 * The choices of a form, which end with it. Addresses are looked up in the address book as it is now: a deleted one is
 * no choice any more, and without a choice an item returns to the default address.
 */
export function useShippingChoices(requestedItemId: string) {
  const { carrier, returningAddressId, defaultPickUpAddressId } =
    useReactiveVar(requestedItemInfoVar)[requestedItemId] ?? {};
  const addresses = useReactiveVar(userShippingAddressVar);
  useFocusEffect(
    useCallback(() => {
      requestedItemIdVar(requestedItemId);
    }, [requestedItemId]),
  );
  useEffect(() => () => clearRequestedItemInfo(requestedItemId), [requestedItemId]);

  return {
    carrier,
    pickupAddress: addresses.find(({ id }) => id === defaultPickUpAddressId),
    returnAddress:
      addresses.find(({ id }) => id === returningAddressId) ?? addresses.find(({ isDefault }) => isDefault),
  };
}
