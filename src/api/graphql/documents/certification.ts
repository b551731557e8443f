import { graphql } from "../pd";

export const USER_GET_SELLER_CERTIFICATION = graphql(`
  query Query($listSellingItemsArgs: ListSellingItemsArgs!) {
    userGetSellerCertification {
      isCheaterChecked
      isBrandPayBankRegistered
      isBrandPayCardRegistered
      isAddressRegistered
      status
      cheaterCheck { isCheater url }
    }
    sellerListSellingItems(listSellingItemsArgs: $listSellingItemsArgs) { count }
  }
`);

/** The user has registered nothing if the result is an empty list or an error with status 404. */
export const USER_CHECK_BRANDPAY_FOR_UPLOAD = graphql(`
  query UserListBrandPayMethods {
    userListBrandPayMethods { id }
  }
`);

/** The terms that the user has not accepted yet. */
export const USER_LIST_SELLER_CERTIFICATION_AGREEMENTS_FOR_UPLOAD = graphql(`
  query UserListSellerCertificationAgreements {
    userListSellerCertificationAgreements { id }
  }
`);

export const USER_CHECK_ADDRESS_REGISTRATION = graphql(`
  mutation UserCheckAddressRegistration($setSellerCertificationAddressInput: SetSellerCertificationAddressInput!) {
    userCheckAddressRegistration(setSellerCertificationAddressInput: $setSellerCertificationAddressInput) {
      isAddressRegistered
    }
  }
`);
