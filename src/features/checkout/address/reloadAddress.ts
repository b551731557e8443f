import graphqlClient from "@/api/graphql/client";
import { BUYER_GET_BUYERS_ADDRESS } from "@/api/graphql/documents/shippingAddress";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { answerOf } from "@/features/payment/purchase/requests";
import { inTurn } from "@/features/payment/purchase/turns";
import { handleSetSelectedAddress, purchaseInfoVar } from "@/state/buying/checkout";
import { watchPerson } from "@/state/person/session";
import type { ShippingAddress } from "@/state/person/userRecord";

/** The chosen address as it reads now, for it may have been edited; else the default one. */
function addressAmong(saved: ShippingAddress[], chosen?: ShippingAddress) {
  if (saved.length === 0) return undefined;
  return saved.find(({ id }) => id === chosen?.id) ?? saved.find(({ isDefault }) => isDefault) ?? chosen;
}

/** It takes its turn, so that a payment which is asked for meanwhile goes to the fresh address. */
export function reloadAddress() {
  const isStillHere = watchPerson();
  return inTurn(async () => {
    const request = graphqlClient.query({ query: BUYER_GET_BUYERS_ADDRESS, fetchPolicy: "network-only" });
    const data = await answerOf(EnumResolverName.userListShippingAddresses, request).catch(() => undefined);
    if (data && isStillHere())
      handleSetSelectedAddress(addressAmong(data.userListShippingAddresses ?? [], purchaseInfoVar().selectedAddress));
  });
}
