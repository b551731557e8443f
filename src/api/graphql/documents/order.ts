import { graphql } from "../pd";

export const BUYER_REFUND_PURCHASE = graphql(`
  mutation Mutation($purchaseId: String!) {
    buyerRefundPurchase(purchaseId: $purchaseId) { id refundButtonStatus }
  }
`);

export const SELLER_REQUEST_BUYER_PURCHASE_CONFIRM = graphql(`
  mutation Mutation($purchaseId: String!) {
    sellerRequestBuyerPurchaseConfirm(purchaseId: $purchaseId) { id isRequestedConfirmIn30Minute }
  }
`);

export const USER_GET_PAID_PURCHASE_DIRECT_TRANSACTION_DESCRIPTION = graphql(`
  query Query {
    userGetPaidPurchaseDirectTransactionDescription { description isBuyer itemId purchaseId title }
  }
`);
