import { graphql } from "../pd";

export const USER_PROFILE_IMAGE_FIELDS = graphql(`
  fragment UserProfileImageFields on ImageEntity {
    id
    url
  }
`);

export const IMAGE_FIELDS = graphql(`
  fragment ImageFields on ImageEntity {
    id
    imageType
    url
    urlW1XH1
  }
`);

export const STORED_IMAGE_FIELDS = graphql(`
  fragment StoredImageFields on ImageEntity {
    createdAt
    id
    imageType
    updatedAt
    url
    urlW1XH1
  }
`);

export const PRICE_FIELDS = graphql(`
  fragment PriceFields on Price {
    currencyType
    amount
  }
`);

export const ADDRESS_FIELDS = graphql(`
  fragment AddressFields on Address {
    coordinates { lat lng }
    detail
    englishAddress
    jibunAddress
    phoneNumber
    postalCode
    roadAddress
  }
`);

export const ACCEPTANCE_FIELDS = graphql(`
  fragment AcceptanceFields on Acceptance {
    isNotificationEnabled
    isSmsEnabled
    isEmailEnabled
  }
`);

export const SAVED_ADDRESS_FIELDS = graphql(
  `
    fragment SavedAddressFields on ShippingAddressEntity {
      id
      name
      address { ...AddressFields }
      status
      createdAt
      updatedAt
      isDefault
    }
  `,
  [ADDRESS_FIELDS],
);

export const SHIPPING_ADDRESS_FIELDS = graphql(
  `
    fragment ShippingAddressFields on ShippingAddressEntity { ...SavedAddressFields }
  `,
  [SAVED_ADDRESS_FIELDS],
);

export const SETTLEMENT_METHOD_FIELDS = graphql(`
  fragment SettlementMethodFields on SettlementMethodEntity {
    id
    bankAccountType
    bankAccountHolder
    bankAccountNumber
    isDefault
  }
`);

export const SAVED_ACCOUNT_FIELDS = graphql(`
  fragment SavedAccountFields on SettlementMethodEntity {
    id
    bankAccountType
    bankAccountHolder
    bankAccountNumber
    isDefault
    createdAt
    updatedAt
  }
`);

export const SELLER_FIELDS = graphql(`
  fragment SellerFields on ItemEntity {
    seller {
      id
      profileImageUrl
      nickname
      sellerLevel
      isCertified
      publishedItemCount
      soldItemCount
    }
  }
`);

/** The fields of an item in a list or a purchase. */
export const COMMON_ITEM_FIELDS = graphql(`
  fragment CommonItemFields on ItemEntity {
    isNoBuyerCommission
    isDeliveryFromVesk
    isInspected
    isAllowDirectTransaction
    locationDescription
    id
    name
    subName
    condition
    price
    originPrice
    discountPercentage
    inspectionPrice
    isConsignment
    priority
    status
    createdAt
    country
    occuredChatCount
    isFollowed
    followCount
    viewCount
    firstPublishedAt
    category { id name parentId }
    lineup { id name }
    representativeColors { rColor position nameForKorean gColor bColor type }
    consignmentDescription { highlight normal group }
    seller {
      id
      profileImageUrl
      nickname
      sellerLevel
      isCertified
      publishedItemCount
      soldItemCount
    }
    thumbnailImage { url urlW1XH1 }
    images { url urlW1XH1 }
    designers {
      id
      name
      nameTag
      localizedName
      longBannerImage { url }
    }
    product {
      id
      name
      designers {
        id
        name
        nameTag
        localizedName
        longBannerImage { url }
      }
      categories { id name nameTag }
    }
  }
`);

/** The fields of the user's own item on the selling screens. */
export const SELLER_ITEM_FIELDS = graphql(
  `
    fragment SellerItemFields on ItemEntity {
      isNoBuyerCommission
      isDeliveryFromVesk
      isInspected
      isAllowDirectTransaction
      locationDescription
      isConsignment
      isCopiedItem
      price
      originPrice
      discountPercentage
      condition
      createdAt
      description
      id
      isNegotiable
      name
      subName
      status
      updatedAt
      whenToGetIt
      whereToGetIt
      rejectReason
      representativeColors { rColor position nameForKorean gColor bColor type }
      directTransactionDescription { description itemId purchaseId title }
      seller {
        id
        isCertified
        nickname
        sellerLevel
        profileImageUrl
        publishedItemCount
        soldItemCount
        oradelNaverCafeArticlesUrl
        soldItemCountInOradelNaverCafe
      }
      product {
        id
        name
        designers { id name nameTag localizedName }
      }
      designers { id name nameTag localizedName }
      extraImages { ...StoredImageFields }
      images { ...StoredImageFields }
      thumbnailImage { ...StoredImageFields }
    }
  `,
  [STORED_IMAGE_FIELDS],
);

/** The fields of a draft in the list of drafts. */
export const SELLER_DRAFT_ITEM_LIST_FIELDS = graphql(
  `
    fragment SellerDraftItemListFields on ItemEntity {
      seller { id }
      subName
      isConsignment
      isCopiedItem
      price
      originPrice
      condition
      createdAt
      description
      id
      isNegotiable
      name
      status
      thumbnailImage { ...StoredImageFields }
      updatedAt
      whenToGetIt
      whereToGetIt
      rejectReason
      designers { id name nameTag localizedName }
    }
  `,
  [STORED_IMAGE_FIELDS],
);

/** The fields of an item on the draft screen. */
export const SELLER_DRAFT_ITEM_FIELDS = graphql(
  `
    fragment SellerDraftItemFields on ItemEntity {
      isItemModifiable
      isNameShouldBeClear
      isAllowDirectTransaction
      locationDescription
      isConsignment
      isCopiedItem
      price
      originPrice
      condition
      createdAt
      description
      id
      isNegotiable
      name
      subName
      status
      updatedAt
      whenToGetIt
      whereToGetIt
      rejectReason
      lineup { designerId id name priority status productCount }
      category { id localizedName name nameTag parentId type }
      representativeColors { rColor position nameForKorean gColor bColor type }
      directTransactionDescription { description itemId purchaseId title }
      product {
        id
        name
        designers { id name nameTag localizedName }
        categories { id localizedName name parentId type }
      }
      designers { id name nameTag localizedName }
      extraImages { ...StoredImageFields clientId }
      images { ...StoredImageFields }
      thumbnailImage { ...StoredImageFields clientId }
      whenPurchasePrice { amount currencyType }
    }
  `,
  [STORED_IMAGE_FIELDS],
);

const PAYMENT_TX_FIELDS = graphql(`
  fragment PaymentTxFields on PaymentTxEntity {
    amount
    createdAt
    id
    paymentMethod { name number type }
    paymentMethodCard { cardName cardNumber }
    pgType
    refundVirtualBankAccountHolder
    refundVirtualBankAccountNumber
    refundVirtualBankAccountType
    status
    updatedAt
    virtualBankAccountExpireAt
    virtualBankAccountNumber
    virtualBankAccountType
  }
`);

/** The fields of a purchase that most checkout mutations return. */
export const COMMON_PURCHASE_FIELDS = graphql(
  `
    fragment CommonPurchaseFields on PurchaseEntity {
      paidAt
      isFirstPaidPurchase
      status
      payAmount
      transactionType
      chattedWithSeller
      allowedPaymentMethods
      usedVeskPointAmount
      needInspection
      payableVeskPointAmount
      calculateWillBeEarnedVeskPointAmount
      buyerDeliveryName
      totalPriceDescription
      id
      userCouponId
      pendingPaymentTx { ...PaymentTxFields }
      priceDescriptionLines { caution information key value }
      priceDescriptionLinesV2 { caution information key value isLineDraw }
      commissionPrice { amount }
      shippingAddress { ...AddressFields }
      payments {
        paymentTxs { ...PaymentTxFields }
        amount
        createdAt
        id
        paidAmount
        status
        updatedAt
        reason
      }
      item { ...CommonItemFields isOnlyInspection }
    }
  `,
  [PAYMENT_TX_FIELDS, ADDRESS_FIELDS, COMMON_ITEM_FIELDS],
);
