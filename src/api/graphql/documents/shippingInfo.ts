/*
 * Reads shipping addresses through the user object, without any variables.
 */
import { graphql } from "../pd";

export const GET_USER_SHIPPING_INFO = graphql(`
  query Query {
    userGetUser {
      shippingAddresses { name id address { detail phoneNumber postalCode roadAddress } isDefault }
    }
  }
`);
