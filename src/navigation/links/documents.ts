import { graphql } from "@/api/graphql/pd";

/** Who is signed in. The name of the operation makes the server renew the token with its answer. */
export const USER_GET_USER_DEEPLINK = graphql(`
  query UserGetUser {
    userGetUser { id nickname }
  }
`);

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
