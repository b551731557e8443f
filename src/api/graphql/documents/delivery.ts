import { graphql } from "../pd";

export const DELIVERY_LIST = graphql(`
  query UserListDeliveryCompanies {
    userListDeliveryCompanies { name type isOnlyNumeric }
  }
`);

export const USER_IS_VALID_INVOICE_NUMBER = graphql(`
  query Query($isValidInvoiceNumberArgs: UserIsValidInvoiceNumberArgs!) {
    userIsValidInvoiceNumber(isValidInvoiceNumberArgs: $isValidInvoiceNumberArgs)
  }
`);

export const SELLER_INSERT_SHIPPING_DELIVERY_INVOICE_NUMBER = graphql(`
  mutation SellerInsertShippingDeliveryInvoiceNumber(
    $sellerInsertShippingDeliveryInvoiceNumberInput: SellerInsertShippingDeliveryInvoiceNumberInput!
  ) {
    sellerInsertShippingDeliveryInvoiceNumber(
      sellerInsertShippingDeliveryInvoiceNumberInput: $sellerInsertShippingDeliveryInvoiceNumberInput
    ) {
      id
    }
  }
`);
