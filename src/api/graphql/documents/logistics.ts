import { graphql } from "../pl";

/** Returns the carriers, although its name suggests something else. */
export const PL_GET_ADDRESS_LIST = graphql(`
  query Query {
    userGetDeliveryCompanies { name type isOnlyNumeric }
  }
`);

export const GET_CHECK_ISVALID_VESKMILE = graphql(`
  query Query($userCheckIsValidVeskMileInput: UserCheckIsValidVeskMileInput!) {
    userCheckIsValidVeskMile(userCheckIsValidVeskMileInput: $userCheckIsValidVeskMileInput)
  }
`);
