/*
 * Reads and changes the saved addresses on the server and puts the resulting list into the user
 * state. Creation goes through `createOnce`, deletion and the choice of the default through
 * `sendOrFind`; these get one function that sends the mutation and one that looks for its effect
 * in a freshly fetched list. Exported functions call `rememberUser` before the request and check
 * it afterwards, so that a list is not stored after the user has signed out. Saving an address as
 * the default takes two requests, the second made by `setDefaultAddress`.
 */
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
import { keepPage } from "@/state/pageVar";
import { handleUserVarShippingAddresses, rememberUser, userVar } from "@/state/user/session";
import type { ShippingAddress } from "@/state/user/userRecord";
import { convertPhoneNumberToProperFormat } from "@/ui/format/text";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { showRequestFailedToast } from "@/ui/overlay/toast/toast";

/**
 * Requests for the user's saved addresses. The server responds to each change with the whole list, which replaces the
 * stored list. Each change returns true on success. On failure, it reports and shows the error, and returns false.
 */

const NOT_SAVED = "주소를 저장하지 못했습니다. 잠시 후 다시 시도해 주세요.";

/**
 * Used both for sending and for the comparison in `findAddress`, so that the search looks for the
 * phone number in the form in which it was sent.
 */
const toServerFormat = (values: AddressValues) => ({
  ...values,
  phoneNumber: convertPhoneNumberToProperFormat(values.phoneNumber),
});

/** Rejects if the user has signed out during the request. */
export async function fetchAddresses() {
  const isSameUser = rememberUser();
  // The `find` functions below decide by this list whether a change has taken effect, so it must
  // not come from the cache.
  const { data } = await graphqlClient.query({ query: BUYER_GET_BUYERS_ADDRESS, fetchPolicy: "network-only" });
  // An empty list would be misleading here: `findDeletion` takes a list without the id as proof of
  // the deletion.
  if (!isSameUser()) throw new Error("The user has signed out during the request");
  return data?.userListShippingAddresses ?? [];
}

/** The server responds with all addresses, the new one first. */
async function sendNewAddress(values: AddressValues) {
  const { data } = await graphqlClient.mutate({
    mutation: USER_CREATE_SHIPPING_ADDRESS,
    variables: { createShippingAddressInput: toServerFormat(values) },
    fetchPolicy: "no-cache",
  });
  const addresses = data?.userCreateShippingAddress ?? [];
  // `created` is undefined if the response has no addresses; `createAddress` then sets no default.
  return { addresses, created: addresses[0] };
}

/**
 * Searches by the values, because the id of a new address is unknown if the response was lost.
 * Returns undefined if no saved address matches.
 */
async function findAddress(values: AddressValues) {
  const addresses = await fetchAddresses();
  const created = addresses.find((address) => !differsFrom(address, toServerFormat(values)));
  return created && { addresses, created };
}

export async function createAddress(values: AddressValues, { isDefault }: { isDefault: boolean }) {
  const isSameUser = rememberUser();
  try {
    // The key consists of the user and the values, so a second attempt with an unchanged form has
    // the same key. `isDefault` is not part of it.
    const { addresses, created } = await createOnce<{ addresses: ShippingAddress[]; created?: ShippingAddress }>(
      JSON.stringify(["address", userVar()?.id, values]),
      () => sendNewAddress(values),
      () => findAddress(values),
    );
    // The address is saved at this point, so the result is true although the list is not stored.
    if (!isSameUser()) return true;
    handleUserVarShippingAddresses(addresses);
    // Not awaited, because the address itself is saved; `setDefaultAddress` shows its own failure.
    // The id comes from `created`, since a found address need not be the first of the list.
    if (isDefault && created) void setDefaultAddress(created.id);
    getCountDown();
    return true;
  } catch (error) {
    sendError("userCreateShippingAddress", error);
    showFailureToast(error, NOT_SAVED);
    return false;
  }
}

export async function updateAddress(id: string, values: AddressValues, { isDefault }: { isDefault: boolean }) {
  const isSameUser = rememberUser();
  try {
    const { data } = await graphqlClient.mutate({
      mutation: USER_UPDATE_SHIPPING_ADDRESS,
      variables: { updateShippingAddressInput: { ...toServerFormat(values), id, isDefault: false } },
      fetchPolicy: "no-cache",
    });
    if (!isSameUser()) return true;
    handleUserVarShippingAddresses(data?.userUpdateShippingAddress);
    // Runs only after a successful update. The result true refers to the update, not to this
    // second request.
    if (isDefault) void setDefaultAddress(id);
    return true;
  } catch (error) {
    sendError("userUpdateShippingAddress", error);
    showFailureToast(error, NOT_SAVED);
    return false;
  }
}

async function sendDefault(shippingAddressId: string): Promise<ShippingAddress[]> {
  const { data } = await graphqlClient.mutate({
    mutation: USER_SET_DEFAULT_SHIPPING_ADDRESS,
    variables: { shippingAddressId },
    fetchPolicy: "no-cache",
  });
  return data?.userSetDefaultShippingAddress ?? [];
}

/**
 * Being in the list is not enough: the address must also be marked as the default. Otherwise the
 * result is undefined, not a list.
 */
async function findDefault(shippingAddressId: string) {
  const addresses = await fetchAddresses();
  return addresses.some(({ id, isDefault }) => isDefault && id === shippingAddressId) ? addresses : undefined;
}

export async function setDefaultAddress(shippingAddressId: string) {
  const isSameUser = rememberUser();
  try {
    const addresses = await sendOrFind(
      () => sendDefault(shippingAddressId),
      () => findDefault(shippingAddressId),
    );
    if (!isSameUser()) return false;
    handleUserVarShippingAddresses(addresses);
    return true;
  } catch (error) {
    sendError("userSetDefaultShippingAddress", error);
    showRequestFailedToast();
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

/**
 * The reverse of `findDefault`: a missing id means success. After deleting B from A and B, the
 * list [A] is returned; if B is still there, undefined. An empty list is also a success.
 */
async function findDeletion(shippingAddressId: string) {
  const addresses = await fetchAddresses();
  return addresses.some(({ id }) => id === shippingAddressId) ? undefined : addresses;
}

export async function deleteAddress(shippingAddressId: string) {
  const isSameUser = rememberUser();
  // Called before the first await, so that it refers to the moment of the request, not to that of
  // the response.
  const runInPage = keepPage();
  try {
    const addresses = await sendOrFind(
      () => sendDeletion(shippingAddressId),
      () => findDeletion(shippingAddressId),
    );
    if (!isSameUser()) return false;
    handleUserVarShippingAddresses(addresses);
    // Without any address left, none can stay selected for the purchase.
    if (addresses.length === 0) runInPage(() => handlePurchaseVarSelectedAddress(null));
    return true;
  } catch (error) {
    sendError("userDeleteShippingAddress", error);
    showRequestFailedToast();
    return false;
  }
}
