import graphqlClient from "@/api/graphql/client";
import {
  BUYER_GET_BUYERS_ADDRESS,
  USER_CREATE_SHIPPING_ADDRESS,
  USER_DELETE_SHIPPING_ADDRESS,
  USER_SET_DEFAULT_SHIPPING_ADDRESS,
  USER_UPDATE_SHIPPING_ADDRESS,
} from "@/api/graphql/documents/shippingAddress";
import { sendError } from "@/api/graphql/errorReports";
import { createOnce, sendOrFind } from "@/api/outcome";
import { type AddressValues, differsFrom } from "@/features/addresses/form/addressValues";
import { getCountDown } from "@/state/buying/getCountDown";
import { handlePurchaseVarSelectedAddress } from "@/state/buying/purchase";
import { handleUserVarShippingAddresses, userVar, watchPerson } from "@/state/person/session";
import type { ShippingAddress } from "@/state/person/userRecord";
import { convertPhoneNumberToProperFormat } from "@/ui/format/text";
import { toastFailure } from "@/ui/popup/explainFailure";
import { sayFailed } from "@/ui/popup/toast";

/**
 * The person's saved addresses. Every change is answered with the whole list, which replaces the held one; each
 * function tells whether the shop agreed, and has reported it if not.
 */

const NOT_SAVED = "주소를 저장하지 못했습니다. 잠시 후 다시 시도해 주세요.";

const asSaved = (values: AddressValues) => ({
  ...values,
  phoneNumber: convertPhoneNumberToProperFormat(values.phoneNumber),
});

/** Fails when the person has left meanwhile. */
export async function fetchAddresses() {
  const isStillHere = watchPerson();
  const { data } = await graphqlClient.query({ query: BUYER_GET_BUYERS_ADDRESS, fetchPolicy: "network-only" });
  if (!isStillHere()) throw new Error("Whoever asked for the addresses has left");
  return data?.userListShippingAddresses ?? [];
}

async function send(values: AddressValues): Promise<ShippingAddress[]> {
  const { data } = await graphqlClient.mutate({
    mutation: USER_CREATE_SHIPPING_ADDRESS,
    variables: { createShippingAddressInput: asSaved(values) },
    fetchPolicy: "no-cache",
  });
  return data?.userCreateShippingAddress ?? [];
}

async function findAddress(values: AddressValues) {
  const addresses = await fetchAddresses();
  return addresses.some((address) => !differsFrom(address, asSaved(values))) ? addresses : undefined;
}

export async function createAddress(values: AddressValues, { isDefault }: { isDefault: boolean }) {
  const isStillHere = watchPerson();
  try {
    const addresses = await createOnce(
      JSON.stringify(["address", userVar()?.id, values]),
      () => send(values),
      () => findAddress(values),
    );
    if (!isStillHere()) return true;
    handleUserVarShippingAddresses(addresses);
    const [created] = addresses;
    if (isDefault && created) void setDefaultAddress(created.id);
    getCountDown();
    return true;
  } catch (error) {
    sendError("userCreateShippingAddress", error);
    toastFailure(error, NOT_SAVED);
    return false;
  }
}

export async function updateAddress(id: string, values: AddressValues, { isDefault }: { isDefault: boolean }) {
  const isStillHere = watchPerson();
  try {
    const { data } = await graphqlClient.mutate({
      mutation: USER_UPDATE_SHIPPING_ADDRESS,
      variables: { updateShippingAddressInput: { ...asSaved(values), id, isDefault: false } },
      fetchPolicy: "no-cache",
    });
    if (!isStillHere()) return true;
    handleUserVarShippingAddresses(data?.userUpdateShippingAddress);
    if (isDefault) void setDefaultAddress(id);
    return true;
  } catch (error) {
    sendError("userUpdateShippingAddress", error);
    toastFailure(error, NOT_SAVED);
    return false;
  }
}

export async function setDefaultAddress(shippingAddressId: string) {
  const isStillHere = watchPerson();
  try {
    const { data } = await graphqlClient.mutate({
      mutation: USER_SET_DEFAULT_SHIPPING_ADDRESS,
      variables: { shippingAddressId },
      fetchPolicy: "no-cache",
    });
    if (!isStillHere()) return false;
    handleUserVarShippingAddresses(data?.userSetDefaultShippingAddress);
    return true;
  } catch (error) {
    sendError("userSetDefaultShippingAddress", error);
    sayFailed();
    return false;
  }
}

async function sendDeletion(shippingAddressId: string): Promise<ShippingAddress[]> {
  const { data } = await graphqlClient.mutate({
    mutation: USER_DELETE_SHIPPING_ADDRESS,
    variables: { shippingAddressId },
    fetchPolicy: "no-cache",
  });
  return data?.userDeleteShippingAddress ?? [];
}

async function findDeletion(shippingAddressId: string) {
  const addresses = await fetchAddresses();
  return addresses.some(({ id }) => id === shippingAddressId) ? undefined : addresses;
}

export async function deleteAddress(shippingAddressId: string) {
  const isStillHere = watchPerson();
  try {
    const addresses = await sendOrFind(
      () => sendDeletion(shippingAddressId),
      () => findDeletion(shippingAddressId),
    );
    if (!isStillHere()) return false;
    handleUserVarShippingAddresses(addresses);
    if (addresses.length === 0) handlePurchaseVarSelectedAddress(null);
    return true;
  } catch (error) {
    sendError("userDeleteShippingAddress", error);
    sayFailed();
    return false;
  }
}
