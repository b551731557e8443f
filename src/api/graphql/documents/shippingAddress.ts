/*
 * Defines the requests for a user's saved addresses, from listing and editing them to searching
 * for a new one. Apart from the update and the search, they return the same address fragment, so
 * their results can share one type.
 */
import { graphql } from "../pd";
import { SAVED_ADDRESS_FIELDS, SHIPPING_ADDRESS_FIELDS } from "./fragments";

export const USER_LIST_SHIPPING_ADDRESSES = graphql(
  `
    query UserListShippingAddresses {
      userListShippingAddresses { ...ShippingAddressFields }
    }
  `,
  [SHIPPING_ADDRESS_FIELDS],
);

/**
 * An alias of the same document object, so both names share one operation and one result type.
 */
export const BUYER_GET_BUYERS_ADDRESS = USER_LIST_SHIPPING_ADDRESSES;

export const USER_CREATE_SHIPPING_ADDRESS = graphql(
  `
    mutation UserCreateShippingAddress($createShippingAddressInput: CreateShippingAddressInput!) {
      userCreateShippingAddress(createShippingAddressInput: $createShippingAddressInput) {
        ...ShippingAddressFields
      }
    }
  `,
  [SHIPPING_ADDRESS_FIELDS],
);

/**
 * Spreads the saved address fragment where the create mutation spreads the shipping one, so don't
 * assume the two results have the same type.
 */
export const USER_UPDATE_SHIPPING_ADDRESS = graphql(
  `
    mutation Mutation($updateShippingAddressInput: UpdateShippingAddressInput!) {
      userUpdateShippingAddress(updateShippingAddressInput: $updateShippingAddressInput) {
        ...SavedAddressFields
      }
    }
  `,
  [SAVED_ADDRESS_FIELDS],
);

export const USER_SET_DEFAULT_SHIPPING_ADDRESS = graphql(
  `
    mutation UserSetDefaultShippingAddress($shippingAddressId: String!) {
      userSetDefaultShippingAddress(shippingAddressId: $shippingAddressId) {
        ...ShippingAddressFields
      }
    }
  `,
  [SHIPPING_ADDRESS_FIELDS],
);

export const USER_DELETE_SHIPPING_ADDRESS = graphql(
  `
    mutation UserDeleteShippingAddress($shippingAddressId: String!) {
      userDeleteShippingAddress(shippingAddressId: $shippingAddressId) {
        ...ShippingAddressFields
      }
    }
  `,
  [SHIPPING_ADDRESS_FIELDS],
);

/**
 * Returns candidates only and saves nothing; storing one takes a separate create or update call.
 */
export const USER_SEARCH_ADDRESS = graphql(`
  query Query($query: String!) {
    userSearchAddress(query: $query) {
      coordinate { lat lng }
      englishAddress
      jibunAddress
      postalCode
      roadAddress
    }
  }
`);
