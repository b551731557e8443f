import { graphql } from "../pd";
import { SELLER_ITEM_FIELDS } from "./fragments";

/** Removes the user from all chat rooms. Used by the settings of development builds. */
export const FB_EXIT_ENTIRE_CHATROOM = graphql(`
  mutation Mutation {
    firebaseExitEntireChatRoomWithUser
  }
`);

/** Whether the buyer and the seller can still write in the purchase's chat room. */
export const GET_CHAT_DIABLED_INFO = graphql(`
  query UserGetPurchaseChatInfoResult($purchaseId: String!) {
    userGetPurchaseChatInfoResult(purchaseId: $purchaseId) {
      buyerStatus isPenalized itemId itemStatus purchaseId purchaseStatus sellerStatus
    }
  }
`);

export const BUYER_GET_PURCHASE_CHAT = graphql(`
  query BuyerGetPurchase($purchaseId: String!) {
    buyerGetPurchase(purchaseId: $purchaseId) {
      transactionType chattedWithSeller status
      penalty { id }
      item {
        id isAllowDirectTransaction description condition name subName isConsignment price status
        thumbnailImage { url urlW1XH1 }
        designers { name }
        category { nameTag }
        product { id name itemCount designers { name nameTag } }
        seller { id status }
      }
      id
      buyer { id status }
    }
  }
`);

export const SELLER_GET_PURCHASE_CHAT = graphql(`
  query SellerGetPurchase($purchaseId: String!) {
    sellerGetPurchase(purchaseId: $purchaseId) {
      transactionType chattedWithSeller status
      penalty { id }
      item {
        id isAllowDirectTransaction description condition name subName isConsignment price status
        thumbnailImage { url urlW1XH1 }
        designers { name }
        category { nameTag }
        product { designers { name } }
        seller { id status }
      }
      id
      buyer { id status }
    }
  }
`);

export const SELLER_UPDATE_ITEM_PRICE = graphql(
  `
    mutation SellerUpdateItemPrice($updateItemPriceInput: SellerUpdateItemPriceInput!) {
      sellerUpdateItemPrice(updateItemPriceInput: $updateItemPriceInput) { ...SellerItemFields }
    }
  `,
  [SELLER_ITEM_FIELDS],
);
