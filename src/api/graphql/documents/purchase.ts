import { graphql } from "../pd";
import {
  ACCEPTANCE_FIELDS,
  ADDRESS_FIELDS,
  COMMON_PURCHASE_FIELDS,
  IMAGE_FIELDS,
  PRICE_FIELDS,
  SAVED_ACCOUNT_FIELDS,
  SAVED_ADDRESS_FIELDS,
  USER_PROFILE_IMAGE_FIELDS,
} from "./fragments";

/** The fields of a purchase's progress, for the buyer and the seller. */
const PURCHASE_COURSE_FIELDS = graphql(
  `
    fragment PurchaseCourseFields on PurchaseEntity {
      id
      createdAt
      updatedAt
      acceptedAt
      paidAt
      closedAt
      status
      isNegotiable
      needInspection
      buyerSendbirdId
      sellerSendbirdId
      shippingAddressName
      inspectionPrice { ...PriceFields }
      buyerNegotiationCommissionPrice { ...PriceFields }
      sellerNegotiationCommissionPrice { ...PriceFields }
      buyerNegotiation {
        price { ...PriceFields }
        negotiatedAt
        count
      }
      sellerNegotiation {
        price { ...PriceFields }
        negotiatedAt
        count
      }
      deliveries { type status company invoiceNumber createdAt updatedAt }
      inspection { status isFake createdAt updatedAt }
      penalty { id userId penaltyReason amount executedAt }
    }
  `,
  [PRICE_FIELDS],
);

export const BUYER_GET_PURCHASE = graphql(
  `
    query BuyerGetPurchase($purchaseId: String!) {
      buyerGetPurchase(purchaseId: $purchaseId) {
        ...CommonPurchaseFields
        ...PurchaseCourseFields
        personalCustomsCode
        refundButtonStatus
        refundExpriedAt
        willBeEarnedVeskPointAmount
        impUid
        shippingAddress { ...AddressFields }
        buyer {
          appPushId
          createdAt
          id
          isCertified
          isChattingNotificationEnabled
          isPurchaseNotificationEnabled
          lastNicknameUpdatedAt
          name
          nickname
          profileImage { ...UserProfileImageFields }
          publishedItemCount
          sendbirdAccessToken
          sendbirdId
          shippingAddresses { ...SavedAddressFields }
          soldItemCount
          status
          updatedAt
          paymentMethods { updatedAt id createdAt bankAccountType }
          settlementMethods { ...SavedAccountFields }
          informativeAcceptance { ...AcceptanceFields }
          bannedUserIds
          marketingAcceptance { ...AcceptanceFields }
        }
        item {
          id
          isConsignment
          isShockDropItem
          designers {
            bannerImages { ...ImageFields }
            id
            name
            nameTag
            iconImages { ...ImageFields }
          }
          images { ...ImageFields }
          isNegotiable
          name
          extraImages { id imageType url }
          createdAt
          description
          condition
          price
          originPrice
          product {
            id
            name
            itemCount
            designers { name nameTag }
            thumbnailImage { ...ImageFields }
          }
          returningAddress { ...AddressFields }
          seller {
            id
            name
            nickname
            sellerLevel
            profileImage { ...UserProfileImageFields }
            isCertified
            status
            soldItemCount
            shippingAddresses { ...SavedAddressFields }
            sendbirdId
          }
          status
          thumbnailImage { ...ImageFields }
        }
        payments {
          updatedAt
          status
          reason
          paymentTxs {
            amount
            createdAt
            id
            pgType
            status
            updatedAt
            paymentMethodCard { cardNumber cardName }
            paymentMethod { type number name }
          }
          paidAmount
          id
          amount
          createdAt
        }
      }
    }
  `,
  [
    COMMON_PURCHASE_FIELDS,
    PURCHASE_COURSE_FIELDS,
    ADDRESS_FIELDS,
    USER_PROFILE_IMAGE_FIELDS,
    SAVED_ADDRESS_FIELDS,
    SAVED_ACCOUNT_FIELDS,
    ACCEPTANCE_FIELDS,
    IMAGE_FIELDS,
  ],
);

export const BUYER_GET_PURCHASE_FOR_SCREEN_PURCHASE = graphql(
  `
    query Query($purchaseId: String!) {
      buyerGetPurchase(purchaseId: $purchaseId) { ...CommonPurchaseFields }
    }
  `,
  [COMMON_PURCHASE_FIELDS],
);

/** @notUsedYet */
export const BUYER_GET_PURCHASE_WITH_DIRECT = BUYER_GET_PURCHASE_FOR_SCREEN_PURCHASE;
/** @notUsedYet */
export const BUYER_GET_ACTIVE_PURCHASE_IN_COMPLETE = BUYER_GET_PURCHASE_FOR_SCREEN_PURCHASE;

/** @notUsedYet */
export const BUYER_GET_PURCHASE_FOR_NOTIFICATION = graphql(`
  query BuyerGetPurchase($purchaseId: String!) {
    buyerGetPurchase(purchaseId: $purchaseId) { id }
  }
`);

export const CHECK_DELIVERY = graphql(`
  query Query($purchaseId: String!) {
    buyerGetPurchase(purchaseId: $purchaseId) {
      deliveries { type status }
    }
  }
`);

export const SELLER_GET_PURCHASE = graphql(
  `
    query sellerGetPurchase($purchaseId: String!) {
      sellerGetPurchase(purchaseId: $purchaseId) {
        ...PurchaseCourseFields
        priceDescriptionLines { caution information key value }
        settlementAmount
        sellerCommissionPrice { amount }
        sellerDiscountCommissionPrice { amount }
        payAmount
        isRequestedConfirmIn30Minute
        transactionType
        buyer {
          name
          nickname
          id
          settlementMethods { ...SavedAccountFields }
        }
        payments {
          updatedAt
          status
          paymentTxs { updatedAt status pgType id createdAt amount }
          paidAmount
          id
          createdAt
          amount
        }
        item {
          isOnlyInspection
          discountCommissionDescriptionLineResult { key value }
          sellerCommissionDiscountRate
          sellerCommissionRate
          willBeSettlementAmount
          isConsignment
          designers { id name }
          condition
          createdAt
          description
          product {
            id
            name
            itemCount
            designers { name nameTag }
            thumbnailImage { id url urlW1XH1 }
          }
          extraImages { id url }
          returningAddress {
            detail
            englishAddress
            jibunAddress
            phoneNumber
            postalCode
            roadAddress
          }
          settlementMethod { ...SavedAccountFields }
          seller {
            id
            nickname
            settlementMethods { ...SavedAccountFields }
          }
          id
          isNegotiable
          name
          subName
          price
          status
          thumbnailImage { id url urlW1XH1 }
          updatedAt
          whenToGetIt
          whereToGetIt
          returningAddressName
        }
        shippingAddress {
          detail
          englishAddress
          jibunAddress
          phoneNumber
          postalCode
          roadAddress
        }
      }
    }
  `,
  [PURCHASE_COURSE_FIELDS, SAVED_ACCOUNT_FIELDS],
);

/** @notUsedYet */
export const SELLER_GET_PURCHASE_FOR_NOTIFICATION = graphql(`
  query SellerGetPurchase($purchaseId: String!) {
    sellerGetPurchase(purchaseId: $purchaseId) { id }
  }
`);

export const BUYER_GET_ACTIVE_PURCHASE_FOR_VIRTUALBANK = graphql(
  `
    query Query($itemId: String!) {
      buyerGetActivePurchase(itemId: $itemId) { ...CommonPurchaseFields }
    }
  `,
  [COMMON_PURCHASE_FIELDS],
);

export const BUYER_GET_ACTIVE_PURCHASE_FOR_VIRTUALBANK_CHAT = BUYER_GET_ACTIVE_PURCHASE_FOR_VIRTUALBANK;

export const SELLER_GET_ACTIVE_PURCHASE_FOR_CHAT = graphql(
  `
    query SellerGetActivePurchase($itemId: String!) {
      sellerGetActivePurchase(itemId: $itemId) { ...CommonPurchaseFields }
    }
  `,
  [COMMON_PURCHASE_FIELDS],
);

/** @notUsedYet */
export const SellerGetActivePurchase = graphql(`
  query SellerGetActivePurchase($itemId: String!) {
    sellerGetActivePurchase(itemId: $itemId) {
      id
      impUid
      status
      item {
        id
        name
        condition
        description
        whenToGetIt
        whereToGetIt
        status
        price
        thumbnailImage { url }
        designers { name }
        product {
          designers { name }
        }
        seller { id status nickname }
      }
      buyer { id status nickname }
    }
  }
`);

/** @notUsedYet */
export const PRODUCT_DETAIL_BUYLIST_QUERY = graphql(`
  query ($listBuyingPurchasesArgs: ListBuyingPurchasesArgs!) {
    buyerListPurchases(listBuyingPurchasesArgs: $listBuyingPurchasesArgs) {
      purchases {
        id
        impUid
        payAmount
        needInspection
        transactionType
        item { price id name isConsignment }
      }
    }
  }
`);

/** @notUsedYet */
export const LIST_PURCHASES_FOR_DEEP_LINK = graphql(`
  query ($listBuyingPurchasesArgs: ListBuyingPurchasesArgs!) {
    buyerListPurchases(listBuyingPurchasesArgs: $listBuyingPurchasesArgs) {
      purchases { id }
    }
  }
`);

/** @notUsedYet */
export const PRODUCT_DETAIL_SOLDLIST_QUERY = graphql(`
  query ($listSellingPurchasesArgs: ListSellingPurchasesArgs!) {
    sellerListPurchases(listSellingPurchasesArgs: $listSellingPurchasesArgs) {
      id
      impUid
      status
      item { id name condition description whenToGetIt whereToGetIt status }
    }
  }
`);

/** @notUsedYet */
export const BUYER_UPDATE_PURCHASE_NEEDINSPECTION = graphql(`
  mutation BuyerUpdatePurchaseNeedInspection(
    $buyerUpdatePurchaseNeedInspectionInput: BuyerUpdatePurchaseNeedInspectionInput!
  ) {
    buyerUpdatePurchaseNeedInspection(
      buyerUpdatePurchaseNeedInspectionInput: $buyerUpdatePurchaseNeedInspectionInput
    ) {
      id
    }
  }
`);

export const BUYER_CONFIRM_PURCHASE = graphql(`
  mutation BuyerConfirmPurchase($confirmPurchaseInput: BuyerConfirmPurchaseInput!) {
    buyerConfirmPurchase(confirmPurchaseInput: $confirmPurchaseInput) {
      acceptedAt
      buyer { id name nickname status isCertified }
      id
      impUid
      item { id }
      payments {
        id
        paidAmount
        paymentTxs { id amount }
        amount
        status
      }
    }
  }
`);

/** The user's deadlines: to confirm a purchase as a buyer, or to ship an item as a seller. */
export const USER_GET_COUNTDOWN_PURCHASE = graphql(`
  query {
    buyerDuePurchaseConfirmAt {
      purchase { id }
      endAt
    }
    sellerGetDueInsertShippingInvoiceNumberAt {
      purchase { id }
      endAt
    }
  }
`);

export const SELLER_GET_DUE_PURCHASE_REFUND_AT = graphql(`
  query SellerGetDuePurchaseRefundAt($purchaseId: String!) {
    sellerGetDuePurchaseRefundAt(purchaseId: $purchaseId) { endAt remainingAt }
  }
`);

export const IS_USER_PENALIZED = graphql(`
  query Query {
    userListPenaltiesInPendingStatus { id }
  }
`);

export const USER_GET_PENALTY_TERMS = graphql(`
  query Query {
    userGetPenaltyTerms {
      penaltyTarget
      termsContents {
        contents { content status }
        title
      }
    }
  }
`);
