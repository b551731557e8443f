import { graphql } from "../pd";
import { COMMON_PURCHASE_FIELDS, PRICE_FIELDS } from "./fragments";

export const BUYER_CREATE_PURCHASE = graphql(
  `
    mutation BuyerCreatePurchase($createPurchaseInput: CreatePurchaseInput!) {
      buyerCreatePurchase(createPurchaseInput: $createPurchaseInput) { ...CommonPurchaseFields }
    }
  `,
  [COMMON_PURCHASE_FIELDS],
);

/**
 * Returns the existing purchase if there is one. Also used to check whether a deposit has arrived.
 * @notUsedYet
 */
export const BUYER_CREATE_PURCHASE_FOR_VIRTUAL = BUYER_CREATE_PURCHASE;

export const BUYER_CANCEL_PURCHASE = graphql(`
  mutation BuyerCancelPurchaseSellerNegotiationAcceptance(
    $cancelPurchaseSellerNegotiationAcceptance: BuyerCancelPurchaseSellerNegotiationAcceptanceInput!
  ) {
    buyerCancelPurchaseSellerNegotiationAcceptance(
      cancelPurchaseSellerNegotiationAcceptance: $cancelPurchaseSellerNegotiationAcceptance
    ) {
      id
      item { id }
    }
  }
`);

/** @notUsedYet */
export const BUYER_CANCEL_PURCHASE_DURING_VIRTAUL_BANK = graphql(`
  mutation BuyerCancelPurchaseSellerNegotiationAcceptance(
    $cancelPurchaseSellerNegotiationAcceptance: BuyerCancelPurchaseSellerNegotiationAcceptanceInput!
  ) {
    buyerCancelPurchaseSellerNegotiationAcceptance(
      cancelPurchaseSellerNegotiationAcceptance: $cancelPurchaseSellerNegotiationAcceptance
    ) {
      item {
        id
        seller { id }
      }
      id
    }
  }
`);

export const BUYER_UPDATE_PURCHASE_TRANSACTION_TYPE = graphql(
  `
    mutation Mutation($buyerUpdatePurchaseTransactionTypeInput: BuyerUpdatePurchaseTransactionTypeInput!) {
      buyerUpdatePurchaseTransactionType(
        buyerUpdatePurchaseTransactionTypeInput: $buyerUpdatePurchaseTransactionTypeInput
      ) {
        ...CommonPurchaseFields
      }
    }
  `,
  [COMMON_PURCHASE_FIELDS],
);

/** @notUsedYet */
export const BUYER_UPDATE_PURCHASE_NEEDINSPECTION = graphql(
  `
    mutation BuyerUpdatePurchaseNeedInspection(
      $buyerUpdatePurchaseNeedInspectionInput: BuyerUpdatePurchaseNeedInspectionInput!
    ) {
      buyerUpdatePurchaseNeedInspection(
        buyerUpdatePurchaseNeedInspectionInput: $buyerUpdatePurchaseNeedInspectionInput
      ) {
        ...CommonPurchaseFields
      }
    }
  `,
  [COMMON_PURCHASE_FIELDS],
);

export const BUYER_UPSERT_PURCHASE_SHIPPING_ADDRESS = graphql(
  `
    mutation BuyerUpsertPurchaseShippingAddress(
      $buyerUpsertPurchaseShippingAddressInput: BuyerUpsertPurchaseShippingAddressInput!
    ) {
      buyerUpsertPurchaseShippingAddress(
        buyerUpsertPurchaseShippingAddressInput: $buyerUpsertPurchaseShippingAddressInput
      ) {
        acceptedAt
        buyer {
          id
          name
          shippingAddresses { id createdAt name }
        }
        payments {
          id
          paidAmount
          createdAt
          amount
          paymentTxs { id createdAt amount status pgType updatedAt }
          status
        }
        item {
          id
          images { url id }
          price
          name
          product { id name }
        }
        id
        shippingAddress { detail englishAddress jibunAddress postalCode roadAddress }
        sellerNegotiationCommissionPrice { ...PriceFields }
      }
    }
  `,
  [PRICE_FIELDS],
);

export const BUYER_UPSERT_PURCHASE_VESK_POINT = graphql(
  `
    mutation Mutation($buyerUpsertPurchaseVeskPointInput: BuyerUpsertPurchaseVeskPointInput!) {
      buyerUpsertPurchaseVeskPoint(buyerUpsertPurchaseVeskPointInput: $buyerUpsertPurchaseVeskPointInput) {
        ...CommonPurchaseFields
      }
    }
  `,
  [COMMON_PURCHASE_FIELDS],
);

/** @notUsedYet */
export const BUYER_UPSERT_PURCHASE_VESK_POINT_FOR_PURCHASE = graphql(`
  mutation Mutation($buyerUpsertPurchaseVeskPointInput: BuyerUpsertPurchaseVeskPointInput!) {
    buyerUpsertPurchaseVeskPoint(buyerUpsertPurchaseVeskPointInput: $buyerUpsertPurchaseVeskPointInput) {
      id
    }
  }
`);

export const BUYER_UPSERT_PURCHASE_COUPON = graphql(
  `
    mutation BuyerUpsertPurchaseVeskPoint($buyerUpsertPurchaseUserCoupon: BuyerUpsertPurchaseUserCouponInput!) {
      buyerUpsertPurchaseUserCoupon(buyerUpsertPurchaseUserCoupon: $buyerUpsertPurchaseUserCoupon) {
        ...CommonPurchaseFields
      }
    }
  `,
  [COMMON_PURCHASE_FIELDS],
);

/** Starts a payment with any method, single or split. */
export const ACCEPT_PURCHASE_DIVIDE_PAYMENT = graphql(
  `
    mutation AcceptPurchaseNegotiation($acceptPurchaseNegotiation: UserAcceptPurchaseNegotiationInput!) {
      acceptPurchaseNegotiation(acceptPurchaseNegotiation: $acceptPurchaseNegotiation) {
        ...CommonPurchaseFields
      }
    }
  `,
  [COMMON_PURCHASE_FIELDS],
);

export const BUYER_PAID_PURCHASE = graphql(
  `
    mutation BuyerPaidPurchase($paidPurchaseInput: BuyerPaidPurchaseInput!) {
      buyerPaidPurchase(paidPurchaseInput: $paidPurchaseInput) { ...CommonPurchaseFields }
    }
  `,
  [COMMON_PURCHASE_FIELDS],
);

export const CALCULATE_WILL_BE_EARNED_VESKPOINT_AMOUNT_BY_VIRTUAL_BANKPAYMENT = graphql(`
  query Query(
    $calculateWillBeEarnedVeskPointAmountByVirtualBankPaymentArgs: UserCalculateWillBeEarnedVeskPointAmountByVirtualBankPaymentArgs!
  ) {
    calculateWillBeEarnedVeskPointAmountByVirtualBankPayment(
      calculateWillBeEarnedVeskPointAmountByVirtualBankPaymentArgs: $calculateWillBeEarnedVeskPointAmountByVirtualBankPaymentArgs
    )
  }
`);
