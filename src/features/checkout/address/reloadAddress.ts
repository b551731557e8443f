import graphqlClient from "@/api/graphql/client";
import { BUYER_GET_BUYERS_ADDRESS } from "@/api/graphql/documents/shippingAddress";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { answerOf } from "@/features/payment/purchase/requests";
import { inTurn } from "@/features/payment/purchase/turns";
import { makePersonalVar } from "@/session/signOut";
import { handleSetSelectedAddress, purchaseInfoVar } from "@/state/buying/checkout";
import { watchPerson } from "@/state/person/session";
import type { ShippingAddress } from "@/state/person/userRecord";

/** The chosen address as it reads now, for it may have been edited; else the default one. */
function addressAmong(saved: ShippingAddress[], chosen?: ShippingAddress) {
  if (saved.length === 0) return undefined;
  return saved.find(({ id }) => id === chosen?.id) ?? saved.find(({ isDefault }) => isDefault) ?? chosen;
}

/** Whether the server has said which addresses the buyer has. Until then, no address does not mean that there is none. */
export const savedAddressesVar = makePersonalVar<"loading" | "failed" | "known">("loading");

/** It takes its turn, so that a payment which is asked for meanwhile goes to the fresh address. */
export function reloadAddress() {
  const isStillHere = watchPerson();
  if (savedAddressesVar() === "failed") savedAddressesVar("loading");
  return inTurn(async () => {
    const request = graphqlClient.query({ query: BUYER_GET_BUYERS_ADDRESS, fetchPolicy: "network-only" });
    const data = await answerOf(EnumResolverName.userListShippingAddresses, request).catch(() => undefined);
    if (!isStillHere()) return;
    if (data) {
      handleSetSelectedAddress(addressAmong(data.userListShippingAddresses ?? [], purchaseInfoVar().selectedAddress));
      savedAddressesVar("known");
    } else if (savedAddressesVar() === "loading") savedAddressesVar("failed");
  });
}
