/*
 * Defines the requests for a user's payout accounts: listing, creating, choosing the default,
 * deleting, and reading the banks to choose from. Most of them return the same settlement fields,
 * so a caller can treat a changed account like a listed one.
 */
import { graphql } from "../pd";
import { SAVED_ACCOUNT_FIELDS, SETTLEMENT_METHOD_FIELDS } from "./fragments";

export const USER_LIST_SETTLEMENT_METHODS = graphql(
  `
    query UserListSettlementMethods {
      userListSettlementMethods { ...SettlementMethodFields }
    }
  `,
  [SETTLEMENT_METHOD_FIELDS],
);

/**
 * Returns the saved account fragment, not the one the list uses, so the result may not fit code
 * typed for a listed account.
 */
export const USER_CREATE_SETTLEMENT_METHOD = graphql(
  `
    mutation UserCreateSettlementMethod($createSettlementMethodInput: CreateSettlementMethodInput!) {
      userCreateSettlementMethod(createSettlementMethodInput: $createSettlementMethodInput) { ...SavedAccountFields }
    }
  `,
  [SAVED_ACCOUNT_FIELDS],
);

export const USER_SET_DEFAULT_SETTLEMENT = graphql(
  `
    mutation userSetDefaultSettlement($settlementMethodId: String!) {
      userSetDefaultSettlement(settlementMethodId: $settlementMethodId) {
        ...SettlementMethodFields
      }
    }
  `,
  [SETTLEMENT_METHOD_FIELDS],
);

export const USER_DELETE_SETTLEMENT_METHOD = graphql(
  `
    mutation UserDeleteSettlementMethod($settlementMethodId: String!) {
      userDeleteSettlementMethod(settlementMethodId: $settlementMethodId) {
        ...SettlementMethodFields
      }
    }
  `,
  [SETTLEMENT_METHOD_FIELDS],
);

/**
 * Selects the id alone, so other changed data has to be fetched again.
 */
export const SELLER_UPDATE_SETTLEMENT_ID = graphql(`
  mutation Mutation($sellerUpdateSettlementMethodIdInput: SellerUpdateSettlementMethodIdInput!) {
    sellerUpdateSettlementId(sellerUpdateSettlementMethodIdInput: $sellerUpdateSettlementMethodIdInput) {
      id
    }
  }
`);

export const BANK_ACCOUNT_LIST = graphql(`
  query UserListBankAccountTypesForSettlement {
    userListBankAccountTypesForSettlement { type name }
  }
`);

/**
 * Fetches the banks and the user's accounts in one request. The banks come from
 * userListBankAccountTypes, a different root field from the one BANK_ACCOUNT_LIST asks.
 */
export const USER_GET_BANK_LIST_AND_SETTLEMENT_DATA = graphql(
  `
    query Query {
      userListBankAccountTypes { name type }
      userListSettlementMethods { ...SettlementMethodFields }
    }
  `,
  [SETTLEMENT_METHOD_FIELDS],
);

/** The default payout account and the default address. */
export const GET_USER_SETTLEMENT = graphql(`
  query Query {
    userListSettlementMethods { id isDefault }
    userListShippingAddresses { id isDefault }
  }
`);
