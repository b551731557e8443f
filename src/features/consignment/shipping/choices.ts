import { makeVar } from "@apollo/client/cache";
import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import type { Carrier } from "@/features/consignment/service/carriers";
import { userShippingAddressVar } from "@/state/person/session";

interface ShippingChoices {
  carrier?: Carrier;
  returningAddressId?: string;
  defaultPickUpAddressId?: string;
}

/** What has been chosen, on sheets and screens of their own, for the shipment that is being registered. */
export const requestedItemInfoVar = makeVar<ShippingChoices>({});

/** The request whose shipment that is. */
export const requestedItemIdVar = makeVar("");

/** Whether the operator's staff are offered to collect the item. */
export const requestedItemVeskmileVar = makeVar(false);

const choose = (choice: ShippingChoices) => requestedItemInfoVar({ ...requestedItemInfoVar(), ...choice });

export const updateRequestedItemDelivery = (carrier: Carrier) => choose({ carrier });
export const updateReturningAddress = (returningAddressId: string) => choose({ returningAddressId });
export const updatePickUpAddress = (defaultPickUpAddressId: string) => choose({ defaultPickUpAddressId });

function clearRequestedItemInfo() {
  requestedItemInfoVar({});
}

/**
 * The choices of a form, which end with it. Addresses are looked up in the address book as it is now: a deleted one is
 * no choice any more, and without a choice an item returns to the default address.
 */
export function useShippingChoices() {
  const { carrier, returningAddressId, defaultPickUpAddressId } = useReactiveVar(requestedItemInfoVar);
  const addresses = useReactiveVar(userShippingAddressVar);
  useEffect(() => clearRequestedItemInfo, []);

  return {
    carrier,
    pickupAddress: addresses.find(({ id }) => id === defaultPickUpAddressId),
    returnAddress:
      addresses.find(({ id }) => id === returningAddressId) ?? addresses.find(({ isDefault }) => isDefault),
  };
}
