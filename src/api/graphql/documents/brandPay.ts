import { graphql } from "../pd";

const BRAND_PAY_PROMOTION_FIELDS = graphql(`
  fragment BrandPayPromotionFields on BrandPayPromotion {
    balance
    cardName
    discountAmount
    discountCode
    dueDateAt
    maximumPaymentAmount
    minimumPaymentAmount
    isAdditionalDiscount
  }
`);

export const USER_AGREE_BRAND_PAY_TERMS = graphql(`
  mutation Mutation {
    userAgreeBrandPayTerms { userAgreedBrandPayTermsAt }
  }
`);

export const USER_AGREE_BRAND_PAY_FOR_TERMS = graphql(`
  mutation Mutation($agreeSellerCertificationAgreementsArgs: UserAgreeBrandPayAgreementsArgs!) {
    userAgreeSellerCertificationAgreements(
      agreeSellerCertificationAgreementsArgs: $agreeSellerCertificationAgreementsArgs
    ) {
      id
    }
  }
`);

/** Withdraws the consent to the payment terms, but keeps the account. */
export const DELETE_BRAND_PAY_AGREEMENT = graphql(`
  mutation Mutation {
    userDeleteBrandPayAgreement { userAgreedBrandPayTermsAt }
  }
`);

export const USER_LIST_SELLER_CERTIFICATION_AGREEMENTS = graphql(`
  query UserListSellerCertificationAgreements {
    userListSellerCertificationAgreements { agreed id required title url }
  }
`);

export const USER_CHECK_AGREED_BRANDPAY_TERMS_AT = graphql(`
  query Query {
    userGetUser { userAgreedBrandPayTermsAt }
  }
`);

export const USER_LIST_BRANDPAY_METHODS = graphql(
  `
    query UserListBrandPayMethods($listBrandPayPaymentMethods: UserListBrandPayPaymentMethodsArgs!) {
      userListBrandPayMethods { installmentMinimumAmount }
      userListBrandPayPaymentMethods(listBrandPayPaymentMethods: $listBrandPayPaymentMethods) {
        bankType
        cardType
        id
        installmentMinimumAmount
        name
        interestFreeInstallmentFreeMonths
        promotions { ...BrandPayPromotionFields }
        number
        officialIconUrl
        registeredAt
      }
    }
  `,
  [BRAND_PAY_PROMOTION_FIELDS],
);

/** @notUsedYet */
export const USER_LIST_BRANDPAY_METHODS_FOR_INSTALLMENT = graphql(`
  query Query($listBrandPayPaymentMethods: UserListBrandPayPaymentMethodsArgs!) {
    userListBrandPayPaymentMethods(listBrandPayPaymentMethods: $listBrandPayPaymentMethods) {
      bankType
      cardType
      id
      installmentMinimumAmount
      name
      interestFreeInstallmentFreeMonths
      promotions {
        balance
        cardName
        discountAmount
        discountCode
        dueDateAt
        maximumPaymentAmount
        minimumPaymentAmount
      }
      number
      officialIconUrl
      registeredAt
    }
  }
`);

export const ALL_BRANDPAY_CARD_PROMOTION_LIST = graphql(
  `
    query UserListBrandPayDiscountCardPromotions {
      userListBrandPayDiscountCardPromotions { ...BrandPayPromotionFields }
    }
  `,
  [BRAND_PAY_PROMOTION_FIELDS],
);

/** @notUsedYet */
export const USER_LIST_KBPAY_FREE_INSTALLMENT_MONTHS = graphql(`
  query Query {
    userListKbPayFreeInstallmentMonths
  }
`);
