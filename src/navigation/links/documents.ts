import { graphql } from "@/api/graphql/pd";

export const SELLER_GET_PURCHASE_DEEPLINK = graphql(`
  query SellerGetPurchase($purchaseId: String!) {
    sellerGetPurchase(purchaseId: $purchaseId) {
      item { id seller { id } }
      id
      buyer { id nickname }
    }
  }
`);

export const BUYER_GET_PURCHASE_DEEPLINK = graphql(`
  query BuyerGetPurchase($purchaseId: String!) {
    buyerGetPurchase(purchaseId: $purchaseId) {
      item { id seller { id status nickname } }
      id
      buyer { id status }
    }
  }
`);
